import { expect, test } from '@playwright/test';
import { files } from '@/platform/files';
import { withFreePath } from './withFreePath';

const save = (filename: string) =>
  withFreePath(filename, async (path) => {
    await files.writeText(path, '');
    return path.replace(`${files.downloadsDir}/`, '');
  });

test('a taken name gets the next number, also from a download that runs at the same time', async () => {
  expect(await save('report.pdf')).toBe('report.pdf');
  expect(await Promise.all([save('report.pdf'), save('report.pdf')])).toEqual(['report(1).pdf', 'report(2).pdf']);
  expect(await save('report.pdf')).toBe('report(3).pdf');
});

test('a failed download gives its name back', async () => {
  await expect(withFreePath('slip.pdf', () => Promise.reject(new Error('canceled')))).rejects.toThrow('canceled');
  expect(await save('slip.pdf')).toBe('slip.pdf');
});
