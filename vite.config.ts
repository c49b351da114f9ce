// Development server and production build. Pages are the html files of this folder.
import { defineConfig } from 'vite';
import { art_plugin } from './art/vite_plugin.ts';
import { practice_server } from './practice_server/plugin.ts';

export default defineConfig({
  base: './',
  publicDir: 'generated',
  plugins: [art_plugin(), practice_server()],
  server: { port: Number(process.env.PORT ?? 5173), strictPort: true, host: true },
  build: {
    target: 'es2022',
    rollupOptions: { input: { app: 'index.html' } },
  },
});
