// Runs a task of the project (tools/<task>.ts) on the project's own Node, after installing what is missing.
// Plain JavaScript without anything new, since an older Node may be the first to read it.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const at = path => `${root}/${path}`;
const run = (command, args) => {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
};

// The lock file as it was when the packages were last installed.
const stamp = at('node_modules/.installed');
const lock = createHash('sha256')
  .update(readFileSync(at('package-lock.json')))
  .digest('hex');
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  console.log('Installing the packages …');
  run('npm', [existsSync(at('node_modules')) ? 'install' : 'ci', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(stamp, lock);
}

const [task, ...args] = process.argv.slice(2);
run(at(process.platform === 'win32' ? 'node_modules/.bin/node.cmd' : 'node_modules/.bin/node'), [at(`tools/${task}.ts`), ...args]);
