import { startServer } from './server';

startServer(Number(process.env.BACKEND_PORT ?? 8787)).then((server) => {
  console.log(`Stand-in server: ${server.url}`);
});
