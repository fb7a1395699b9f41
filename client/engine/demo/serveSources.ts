import { createServer } from 'vite';

export interface Served {
  url: string;
  close(): Promise<void>;
}

/** Serves the engine's files as they stand, for pages that need no build. Each caller keeps a cache of its own. */
export async function serveSources(caller: string, headers: Readonly<Record<string, string>> = {}): Promise<Served> {
  const server = await createServer({
    configFile: false,
    cacheDir: `node_modules/.cache/${caller}`,
    optimizeDeps: { include: ['pixi.js', 'pixi.js/unsafe-eval'], entries: [] },
    server: { port: 0, hmr: false, watch: null, headers },
    logLevel: 'error',
  });
  await server.listen();
  return { url: server.resolvedUrls!.local[0]!, close: () => server.close() };
}
