// Development server and production build. Pages are the html files of this folder.
import { type Connect, defineConfig, loadEnv, type Plugin } from 'vite';
import { art_plugin } from './art/vite_plugin.ts';
import { practice_server } from './practice_server/plugin.ts';

/** Warns about a build without a reserve host. The app ships only a few models and loads all others from there. */
const ask_for_reserve_host: Plugin = {
  name: 'reserve_host',
  apply: 'build',
  configResolved({ mode, envDir, logger }) {
    if (envDir && loadEnv(mode, envDir).VITE_RESERVE_IMAGE_HOST) return;
    logger.warn('VITE_RESERVE_IMAGE_HOST is not set: this build can show only the models that it ships.');
  },
};

/**
 * Answers every request for a picture of a terrain with the only one there is. Battles outside the tutorial choose
 * among many, which only the game's host has.
 */
const take_the_one_picture: Connect.NextHandleFunction = (request, _, next) => {
  request.url = request.url?.replace(/(\/lands\/land_[a-z]+)\d+\.jpg/, '$1_demo.jpg');
  next();
};
const one_picture_a_terrain: Plugin = {
  name: 'one_picture_a_terrain',
  configureServer: ({ middlewares }) => void middlewares.use(take_the_one_picture),
  configurePreviewServer: ({ middlewares }) => void middlewares.use(take_the_one_picture),
};

const say_who_can_open_it: Plugin = {
  name: 'say_who_can_open_it',
  configureServer(server) {
    const print_addresses = server.printUrls;
    server.printUrls = () => {
      print_addresses();
      server.config.logger.info(
        '  ➜  Every device in your network can open the app, so that a phone can try it.',
      );
    };
  },
};

export default defineConfig({
  base: './',
  publicDir: 'generated',
  plugins: [
    one_picture_a_terrain,
    art_plugin(),
    practice_server(),
    ask_for_reserve_host,
    say_who_can_open_it,
  ],
  server: { port: Number(process.env.PORT ?? 5173), strictPort: true, host: true },
  build: {
    target: 'es2022',
    rollupOptions: { input: { app: 'index.html', site_battle: 'site_battle.html' } },
  },
});
