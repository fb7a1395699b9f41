import { defineConfig } from 'vite';
import { pages } from './tools/pages';

export default defineConfig({
  root: 'client',
  base: './',
  cacheDir: '../node_modules/.cache/vite',
  publicDir: false,
  plugins: [pages()],
  define: { 'import.meta.env.CHANNEL': JSON.stringify(process.env.CHANNEL ?? '') },
  build: {
    outDir: '../out/client',
    emptyOutDir: true,
    target: 'es2022',
    // The view framework compares class names while the game runs.
    rolldownOptions: { output: { keepNames: true } },
  },
});
