import { fileURLToPath } from 'node:url';
import { getRequestListener } from '@hono/node-server';
import react from '@vitejs/plugin-react';
import { type Connect, defineConfig, type Plugin, runnerImport, type UserConfig } from 'vite';

type BackendModule = typeof import('./backend');

const root = fileURLToPath(new URL('.', import.meta.url));
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.mjs', '.js', '.json'];
const alias = [
  { find: /^#\//, replacement: `${root}src/` },
  { find: /^#images\//, replacement: `${root}static/images/` },
  { find: /^react-native$/, replacement: 'react-native-web' },
];

/** Answers the app's requests from the stand-in backend, in the same process as the pages. */
function standInBackend(): Plugin {
  const serve = (load: () => Promise<BackendModule>): Connect.NextHandleFunction => {
    let current: BackendModule | undefined;
    let answer: ReturnType<typeof getRequestListener>;
    return async (request, response, next) => {
      if (!/^\/(api|club|gstdownload|payment|payment-gateway|VeloraServices)([/?]|$)/.test(request.url ?? ''))
        return next();
      try {
        const loaded = await load();
        if (loaded !== current) {
          // After a change to its code, the backend begins anew.
          const backend = loaded.createBackend();
          current = loaded;
          answer = getRequestListener((received) => backend.fetch(received));
        }
        await answer(request, response);
      } catch (failure) {
        next(failure);
      }
    };
  };
  return {
    name: 'stand-in-backend',
    configureServer(server) {
      server.middlewares.use(serve(() => server.ssrLoadModule('/backend/index.ts') as Promise<BackendModule>));
    },
    /** After a change to any of its modules, it knows nothing of what the open page has got from the one before. */
    hotUpdate({ modules, server }) {
      if (this.environment.name === 'ssr' && modules.length > 0)
        server.environments.client.hot.send({ type: 'full-reload' });
    },
    configurePreviewServer(server) {
      const imported = runnerImport<BackendModule>('./backend/index.ts', { root, resolve: { alias } });
      server.middlewares.use(serve(async () => (await imported).module));
    },
  };
}

/** A browser would keep the start page in place of a script that is missing. */
const missingAssets: Plugin = {
  name: 'missing-assets',
  configurePreviewServer: (server) => () => {
    server.middlewares.use(({ originalUrl }, response, next) => {
      if (!originalUrl?.startsWith('/assets/')) return next();
      response.writeHead(404, { 'Cache-Control': 'no-store' }).end();
    });
  },
};

/** Nearly every page shares code with the home page: it loads beside the entry, not after it. */
const preloadHome: Plugin = {
  name: 'preload-home',
  transformIndexHtml(_, { bundle = {} }) {
    const home = Object.values(bundle).find(({ name }) => name === 'home');
    return (
      home && [
        {
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: `/${home.fileName}` },
          injectTo: 'head',
        },
      ]
    );
  },
};

/** Build settings are read as `process.env.NAME`, on phones and in the browser alike. */
const buildSettings = Object.fromEntries(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)]),
);

export default defineConfig(({ mode }): UserConfig => {
  const port = Number(process.env.PORT ?? 5173);
  const host = process.env.HOST;
  return {
    plugins: [react({ compiler: true }), standInBackend(), missingAssets, preloadHome],
    publicDir: false,
    cacheDir: `node_modules/.vite/${port}`,
    resolve: { alias, extensions },
    define: {
      global: 'globalThis',
      __DEV__: JSON.stringify(mode === 'development'),
      'process.env.NODE_ENV': JSON.stringify(mode),
      ...buildSettings,
      'process.env': '{}',
    },
    optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
    server: { port, host, strictPort: true },
    preview: { port, host, strictPort: true },
    build: {
      outDir: 'dist/web',
      manifest: true,
      modulePreload: { polyfill: false },
      reportCompressedSize: false,
      chunkSizeWarningLimit: 600, // what the first page loads has its budget in scripts/pageWeight.mjs
      // The splash screen shows with the page itself.
      assetsInlineLimit: (file) => file.endsWith('/velora-white.png') || undefined,
      rolldownOptions: {
        output: {
          codeSplitting: {
            // A page waits longer for many small files than for the little that some of them have in common.
            inlineChunks: { maxSize: 20_000 },
            groups: [
              { name: 'app', tags: ['$initial'], priority: 2 },
              { name: 'home', test: /src\/features\/Home\/index/, priority: 1 },
            ],
          },
        },
      },
    },
  };
});
