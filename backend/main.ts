import { createBackEnd } from './server.ts';

const port = Number(process.env.PORT ?? 4388);
const address = await createBackEnd({ log: line => console.log(line) }).start(port);
console.log(`The sample back end listens on ${address}`);
