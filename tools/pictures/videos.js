// Films the two short videos of the sample back end's knowledge centre, in a browser.
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/**
 * Looked up from the package.json two folders up, so the Playwright installed there is the one
 * used.
 */
const { chromium } = createRequire(new URL('../../package.json', import.meta.url))('@playwright/test');

const VIDEOS = {
  compounding: {
    colour: '#1F9D6B',
    title: 'Interest earns interest',
    bars: Array.from({ length: 16 }, (_, year) => 1.17 ** year),
    end: '10,000 rupees, 30 years, 10 % a year: 1.74 lakh',
  },
  sip: {
    colour: '#1865D9',
    title: 'One day, many prices',
    bars: Array.from({ length: 16 }, (_, month) => 6 + 3 * Math.sin(month / 2) + month / 4),
    end: 'Low prices buy more units',
  },
};

/** Runs in the page: the bars rise one after the other, then the last line appears. */
async function film({ colour, title, bars, end }) {
  // The function is sent to the page as text, so it can use nothing from this module: all it needs
  // comes in its argument.
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
  const pen = canvas.getContext('2d');
  const recorder = new MediaRecorder(canvas.captureStream(25), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 150_000,
  });
  const pieces = [];
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  const stopped = new Promise(resolve => (recorder.onstop = resolve));
  const highest = Math.max(...bars);
  const start = performance.now();
  recorder.start();
  // The recorder runs in real time, so the clock sets the movement, not a count of frames; a slow
  // machine draws fewer frames but keeps the 7 seconds.
  for (let time = 0; time < 7; time = (performance.now() - start) / 1000) {
    pen.fillStyle = colour;
    pen.fillRect(0, 0, 640, 360);
    pen.fillStyle = '#fff';
    pen.font = 'bold 30px sans-serif';
    pen.fillText(title, 40, 60);
    bars.forEach((bar, i) => {
      // Bar i starts to rise after i / 4 seconds and takes a quarter of a second: the last of 16
      // goes from 3.75 to 4, before the closing line at 4.5.
      const height = (bar / highest) * 190 * Math.min(1, Math.max(0, time * 4 - i));
      pen.fillRect(40 + i * 35, 300 - height, 25, height);
    });
    pen.font = '18px sans-serif';
    if (time > 4.5) pen.fillText(end, 40, 335);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  // The last piece of data arrives before the stop event, so the file is complete only after this
  // wait.
  await stopped;
  // A plain array of numbers survives the way back from the page; Buffer.from turns it into bytes
  // again.
  return [...new Uint8Array(await new Blob(pieces).arrayBuffer())];
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
const page = await browser.newPage();
for (const [name, video] of Object.entries(VIDEOS)) {
  writeFileSync(new URL(`../../backend/pictures/static/${name}.mp4`, import.meta.url), Buffer.from(await page.evaluate(film, video)));
}
await browser.close();
