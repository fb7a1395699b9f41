import { existsSync, readdirSync, readFileSync, type Stats, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.atlas': 'application/json',
  '.ani': 'application/json',
  '.sk': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};
/** The page takes nothing from elsewhere and makes no code of texts. */
const POLICY = [
  "default-src 'self'",
  "img-src 'self' data: blob:",
  "media-src 'self' blob:",
  "worker-src 'self' blob:",
  "connect-src 'self' data: blob:",
  "style-src 'self' 'unsafe-inline'",
  "object-src 'none'",
  "base-uri 'none'",
].join('; ');
const PACKABLE = new Set(['.html', '.js', '.css', '.json', '.atlas', '.ani', '.sk', '.txt', '.svg', '.ttf', '.wav']);

/** The best first. Browsers take brotli on secure lines and from their own machine only. */
const PACKERS = {
  // Higher qualities save little, and the first player after a build would wait seconds for them.
  br: (bytes: Buffer) => promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
  identity: async (bytes: Buffer) => bytes,
};
type Coding = keyof typeof PACKERS;

function codingFor(request: IncomingMessage): Coding {
  const accepted = String(request.headers['accept-encoding'] ?? '').split(/\s*,\s*/);
  return (Object.keys(PACKERS) as Coding[]).find((coding) => accepted.includes(coding)) ?? 'identity';
}

interface Found {
  file: string;
  stats: Stats;
}

/** Nothing also for a name that no file can have: one below a file, or one that is too long. */
function statsOf(file: string): Stats | undefined {
  try {
    return statSync(file, { throwIfNoEntry: false });
  } catch (error) {
    const { code } = error as NodeJS.ErrnoException;
    if (code === 'ENOTDIR' || code === 'ENAMETOOLONG') return undefined;
    throw error;
  }
}

/** The page and the content, by their logical names. */
export class Files {
  private readonly client: string;
  private readonly content: string;
  private readonly ready = new Map<string, { tag: string; bytes: Promise<Buffer> }>();

  constructor(client: string, content: string) {
    this.client = client;
    this.content = content;
  }

  /** Every build step has a folder of its own below the content. */
  private find(name: string): Found | undefined {
    const steps = existsSync(this.content) ? readdirSync(this.content, { withFileTypes: true }) : [];
    const folders = [
      this.client,
      ...steps.filter((entry) => entry.isDirectory()).map(({ name }) => join(this.content, name)),
    ];
    for (const folder of folders) {
      const file = join(folder, name);
      const stats = statsOf(file);
      if (stats?.isFile()) return { file, stats };
    }
    return undefined;
  }

  async serve(request: IncomingMessage, response: ServerResponse, path: string): Promise<void> {
    const name = normalize(path === '/' ? '/index.html' : path);
    const found = name.startsWith('/') && !name.includes('\0') ? this.find(name) : undefined;
    if (!found) {
      response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
      return;
    }
    const { file, stats } = found;
    const tag = `"${stats.size.toString(36)}-${Math.round(stats.mtimeMs).toString(36)}"`;
    const extension = extname(file);
    const headers: Record<string, string | number> = {
      'Content-Type': TYPES[extension] ?? 'application/octet-stream',
      // The build puts a hash into the names below assets, so those never change.
      'Cache-Control': name.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: tag,
      'X-Content-Type-Options': 'nosniff',
      ...(extension === '.html' && { 'Content-Security-Policy': POLICY }),
      Vary: 'Accept-Encoding',
    };
    if (request.headers['if-none-match'] === tag) {
      response.writeHead(304, headers).end();
      return;
    }
    const coding = PACKABLE.has(extension) && stats.size > 1024 ? codingFor(request) : 'identity';
    if (coding !== 'identity') headers['Content-Encoding'] = coding;
    const bytes = await this.bytesOf(file, tag, coding);
    response.writeHead(200, { ...headers, 'Content-Length': bytes.length });
    response.end(request.method === 'HEAD' ? undefined : bytes);
  }

  /** Reads and packs a file once, until it changes: all who ask for it are sent the same bytes. */
  private bytesOf(file: string, tag: string, coding: Coding): Promise<Buffer> {
    const key = `${file} ${coding}`;
    const known = this.ready.get(key);
    if (known?.tag === tag) return known.bytes;
    const bytes = PACKERS[coding](readFileSync(file));
    this.ready.set(key, { tag, bytes });
    return bytes;
  }
}
