import { expect, test } from 'vitest';
import { fileAddress, fileName } from './fileNames';

test('no file leaves its folder', () => {
  expect(['report.pdf', 'media/2024/gold fund.pdf', '../../tavrio.db', '..\\x.pdf', 'gold [50|50]^2.pdf'].map(fileName)).toEqual([
    'report.pdf',
    'gold fund.pdf',
    'tavrio.db',
    'x.pdf',
    'gold (50-50)-2.pdf',
  ]);
  for (const bad of ['', '.', '..', 'media/', 'a/..', ' .. ']) expect(() => fileName(bad), bad).toThrow();
});

test('an address is encoded once', () => {
  expect(fileAddress('https://x.example/static/gold fund 50%.png')).toBe('https://x.example/static/gold%20fund%2050%25.png');
  expect(fileAddress('https://x.example/static/gold%20fund.png')).toBe('https://x.example/static/gold%20fund.png');
});
