import { readFileSync } from 'node:fs';
import sodium from 'libsodium-wrappers';
import type { LogEntry } from '@/utils/Logger';

/** The secret half of the key to which builds for the practice site seal their log. A real one never leaves the support. */
const PRACTICE_SECRET_KEY = 'bZlRHgNSJwF5TVJm71X9ybHThB6wZOMvvOomphYFokc=';

/** Opens an exported log with the recipient's secret key. Every header starts a file with a data key of its own. */
export async function openLog(text: string, secretKey = PRACTICE_SECRET_KEY): Promise<LogEntry[]> {
  await sodium.ready;
  const bytesOf = (base64: string) => sodium.from_base64(base64, sodium.base64_variants.ORIGINAL);
  const entries: LogEntry[] = [];
  let dataKey: Uint8Array = new Uint8Array();
  for (const line of text.split('\n').filter(Boolean)) {
    const header = /^TARVOLOG1:(.*)/.exec(line)?.[1];
    const bytes = bytesOf(header ?? line);
    if (header) {
      const [sender, nonce, box] = [bytes.slice(0, 32), bytes.slice(32, 56), bytes.slice(56)];
      dataKey = sodium.crypto_box_open_easy(box, nonce, sender, bytesOf(secretKey));
    } else {
      const entry = sodium.crypto_secretbox_open_easy(bytes.slice(24), bytes.slice(0, 24), dataKey);
      entries.push(JSON.parse(sodium.to_string(entry)));
    }
  }
  return entries;
}

if (import.meta.main) {
  const [path = '', secretKey] = process.argv.slice(2);
  for (const entry of await openLog(readFileSync(path, 'utf8'), secretKey)) console.log(JSON.stringify(entry));
}
