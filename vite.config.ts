import { defineConfig, type Plugin } from 'vite';
import { buildKeys } from './tools/building/buildKeys';
import { splashFonts } from './tools/building/splashFonts';
import { pages } from './tools/pages';

/** The first script asks for the game at once, so the page may as well. */
const preloadGame: Plugin = {
  name: 'preload-game',
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) =>
      Object.values(bundle)
        .filter(({ name }) => name === 'startGame')
        .map(({ fileName: href }) => ({
          tag: 'link',
          injectTo: 'head' as const,
          attrs: { rel: 'modulepreload', crossorigin: true, href },
        })),
  },
};

export default defineConfig(async ({ mode }) => {
  const { appId, ethic } = buildKeys();
  const development = mode === 'development';
  return {
    root: 'client',
    base: './',
    cacheDir: '../node_modules/.cache/vite',
    publicDir: false as const,
    resolve: { alias: { '@splash': await splashFonts() } },
    plugins: [pages(), preloadGame],
    define: {
      'import.meta.env.CHANNEL': JSON.stringify(process.env.CHANNEL ?? ''),
      'import.meta.env.APP_ID': appId,
      'import.meta.env.ETHIC': JSON.stringify(ethic),
    },
    build: {
      outDir: development ? '../out/dev' : '../out/client',
      emptyOutDir: true,
      // The page takes fonts and pictures from files only.
      assetsInlineLimit: 0,
      // The oldest browsers that can play, all of 2022; olderBrowsers.ts adds the methods that they lack. For older ones
      // each field of a class would become a call, which costs every phone time.
      target: ['chrome98', 'safari16', 'firefox97'],
      minify: !development,
      sourcemap: development,
      // The features are played as a whole, so they come as a whole: one script beside the login's.
      chunkSizeWarningLimit: 5000,
      // The view framework compares class names while the game runs.
      rolldownOptions: { output: { keepNames: true } },
    },
  };
});
