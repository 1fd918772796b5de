/*
 * Runs the Android variant against a fake form that records what is appended, to check the name it
 * sends and its refusal of a vanished file. The tests write the file first, because the variant
 * looks for it before appending.
 */
import { expect, test } from '@playwright/test';
import { attachFile } from './attachFile.android';
import { files } from './files';

/**
 * In the path below, %40 has become "@" and %20 a space.
 */
const uri = 'file:///cache/%40team/surat%201.pdf';
const path = '/cache/@team/surat 1.pdf';

/** The name under which a phone sends the file. */
async function sentName(name: string) {
  const body: { name: string }[] = [];
  const form = { append: (_: string, file: { name: string }) => body.push(file) };
  await attachFile(form as unknown as FormData, 'file', { uri, name, type: 'application/pdf' });
  return body[0]?.name;
}

// In the last name the emoji turns into a single "_", since the pattern matches whole code points.
for (const [name, expected] of [
  ['Surat undangan (1).pdf', 'Surat_undangan_(1).pdf'],
  ['IMG-20260302_0530~2.jpg', 'IMG-20260302_0530~2.jpg'],
  ['Café 100%/\u{1F600}.pdf', 'Caf__100___.pdf'],
] as const)
  test(`${name} goes up under a name that stays as it is`, async () => {
    await files.writeText(path, 'a');
    expect(await sentName(name)).toBe(expected);
    expect(encodeURIComponent(expected)).toBe(expected);
  });

test('a file that the phone has cleared away has to be chosen again', async () => {
  await files.writeText(path, 'a');
  await files.remove(path);
  await expect(sentName('Surat.pdf')).rejects.toThrow('Pilih lagi: Surat.pdf');
});
