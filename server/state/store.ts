import Database from 'libsql';

/** Everything the server keeps: documents of JSON text by their keys. */
export class Store {
  private readonly database;
  private readonly select;
  private readonly upsert;

  constructor(file: string) {
    this.database = new Database(file);
    // With a log beside the file, a save costs no waiting for the disk and still outlives the process.
    this.database.exec(
      'PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;' +
        'CREATE TABLE IF NOT EXISTS documents (key TEXT PRIMARY KEY, text TEXT NOT NULL) WITHOUT ROWID',
    );
    this.select = this.database.prepare<[string]>('SELECT text FROM documents WHERE key = ?');
    this.upsert = this.database.prepare<[string, string]>('INSERT OR REPLACE INTO documents VALUES (?, ?)');
  }

  read(key: string): string | undefined {
    return (this.select.get(key) as { text: string } | undefined)?.text;
  }

  /** Saves all or nothing. */
  write(documents: Iterable<[key: string, text: string]>): void {
    this.database.exec('BEGIN');
    try {
      for (const [key, text] of documents) this.upsert.run(key, text);
      this.database.exec('COMMIT');
    } catch (error) {
      this.database.exec('ROLLBACK');
      throw error;
    }
  }

  close(): void {
    this.database.close();
  }
}
