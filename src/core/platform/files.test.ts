import { beforeEach, expect, test, vi } from 'vitest';

const device = { OS: 'android', Version: 34, grants: true };
const { asked, published, shown } = vi.hoisted(() => ({ asked: vi.fn(), published: vi.fn(), shown: vi.fn() }));

vi.mock('react-native', () => ({ Platform: device }));
vi.mock('./noViewer', () => ({ noViewer: () => {} }));
vi.mock('./permission', () => ({ requestPermission: async (name: string) => (asked(name), device.grants) }));
vi.mock('react-native-blob-util', () => {
  const publish = async (...args: unknown[]) => published(...args);
  return { default: { MediaCollection: { copyToMediaStore: publish }, fs: { cp: publish, dirs: { LegacyDownloadDir: '/Download' } } } };
});
vi.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = encodeURI(decodeURI(parts.join('/')));
    }
    get name() {
      return decodeURI(this.uri.split('/').at(-1)!);
    }
    write() {}
    preview = async (options: object) => shown(this.uri, options);
    static downloadFileAsync = async (_address: string, file: File) => file;
  }
  return { File, Paths: { cache: 'file:///cache', document: 'file:///documents' } };
});

async function filesOn(system: Partial<typeof device>) {
  Object.assign(device, { grants: true }, system);
  vi.resetModules();
  return import('./files.ts' as string) as Promise<typeof import('./files')>;
}
beforeEach(() => [asked, published, shown].forEach(spy => spy.mockClear()));

const NAME = 'Meera Rao_holdings 09_03_2026.pdf';
const saved = [{ name: NAME, parentFolder: '', mimeType: 'application/pdf' }, 'Download', `/cache/${NAME}`];

test.each([
  [{ OS: 'android', Version: 34 }, 0, [saved], 'file:///cache'],
  [{ OS: 'android', Version: 28 }, 1, [[`/cache/${NAME}`, `/Download/${NAME}`]], 'file:///cache'],
  [{ OS: 'ios', Version: 26 }, 0, [], 'file:///documents'],
])('on %j a client finds a report again, and opens it', async (system, questions, copies, folder) => {
  const { saveFile, openFile } = await filesOn(system);
  await openFile(await saveFile(NAME, 'JVBERi0='));
  expect(asked).toHaveBeenCalledTimes(questions);
  expect(published.mock.calls).toEqual(copies);
  // Android opens nothing without a type, and finds none in a name with a blank.
  expect(shown).toHaveBeenCalledWith(`${folder}/${encodeURI(NAME)}`, { mimeType: 'application/pdf' });
});

test('a client who lets the app save nothing is not told that it did', async () => {
  const { saveFile } = await filesOn({ OS: 'android', Version: 28, grants: false });
  await expect(saveFile(NAME, 'JVBERi0=')).rejects.toThrow('Allow');
  expect(published).not.toHaveBeenCalled();
});

test("what is only looked at stays out of an iPhone's documents", async () => {
  const { viewFile, writeFile } = await filesOn({ OS: 'ios' });
  await viewFile('https://x.example/a.pdf', NAME);
  expect([shown.mock.calls[0][0], await writeFile('signature.png', '')]).toEqual([
    `file:///cache/${encodeURI(NAME)}`,
    'file:///cache/signature.png',
  ]);
});
