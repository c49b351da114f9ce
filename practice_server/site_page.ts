// The frame that all pages of the practice site share.
import { readFileSync } from 'node:fs';
import type { Answer } from './pages.ts';

const style = new URL('./site.css', import.meta.url);

export const site_page = (title: string, content: string): Answer => ({
  text: `<!doctype html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="/img/icon.png">
<style>${readFileSync(style, 'utf8')}</style>
</head>
<body><main><h1>${title}</h1>${content}</main></body>
</html>`,
});
