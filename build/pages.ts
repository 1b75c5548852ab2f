import rtlcss from 'rtlcss'
import { build, type InlineConfig, type Plugin } from 'vite'
import { aliases } from './aliases'
import { headStyles } from './headStyles'
import { notices } from './notices'
import { root } from './root'

export interface Page {
  name: string
  title: string
  entry: string
  outDir: string
}

export const deliveredPages: Page[] = [
  {
    name: 'menu',
    title: 'Pallix menu',
    entry: 'games/vanilla/main/src/index.tsx',
    outDir: 'dist/menu',
  },
  {
    name: 'gameplay',
    title: 'Pallix gameplay',
    entry: 'games/vanilla/main-gameplay/src/index.tsx',
    outDir: 'dist/gameplay',
  },
]

export const kitPage: Page = {
  name: 'kit',
  title: 'Pallix kit',
  entry: 'kit/index.tsx',
  outDir: '.cache/pages/kit',
}

/** Carries a build out: once, or again and again. */
export type Builder = (config: InlineConfig) => Promise<unknown>

/** One classic script, one style sheet with its mirrored copy, fonts and pictures beside them. */
export const buildPage = (page: Page, run: Builder = build) =>
  run({
    ...common,
    base: './',
    plugins: [pageFile(page), usedFilesOnly(), mirroredStyles(), notices()],
    build: {
      ...common.build,
      outDir: root + page.outDir,
      cssCodeSplit: false,
      rolldownOptions: {
        input: root + page.entry,
        output: {
          format: 'iife',
          entryFileNames: `${page.name}.js`,
          assetFileNames: ({ names }) =>
            names[0]?.endsWith('.css') ? `${page.name}.css` : 'assets/[name]-[hash][extname]',
        },
      },
    },
    experimental: {
      // Pages are opened from a folder of the game, so every address is relative to the page file.
      renderBuiltUrl: (file, { hostType }) =>
        hostType === 'js' ? { runtime: JSON.stringify(file) } : { relative: true },
    },
  })

/** The stand-in game: a script that the local server puts in front of a page's own. */
export const buildHost = (run: Builder = build) =>
  run({
    ...common,
    build: {
      ...common.build,
      outDir: `${root}.cache/pages/host`,
      rolldownOptions: {
        input: `${root}host/index.ts`,
        output: { format: 'iife', entryFileNames: 'host.js' },
      },
    },
  })

/** The delivered pages, and beside them the control kit and the stand-in game. */
export const buildEverything = (run?: Builder) =>
  Promise.all([...[...deliveredPages, kitPage].map((page) => buildPage(page, run)), buildHost(run)])

const common = {
  root,
  configFile: false,
  publicDir: false,
  logLevel: 'warn',
  resolve: { alias: aliases },
  define: {
    'process.env.NODE_ENV': '"production"',
    // Not left to the bundler: it takes every build for one under development, because this very
    // file came through its development runner.
    'import.meta.env.DEV': String(Boolean(process.env.DEVELOPMENT)),
  },
  oxc: { jsx: { runtime: 'automatic', importSource: '@pallix/vessa', development: false } },
  build: {
    // The game's view has a different script engine on each platform; this is what all of them know.
    target: 'es2018',
    cssTarget: 'chrome80',
    assetsInlineLimit: 0,
    modulePreload: false,
    emptyOutDir: true,
    reportCompressedSize: false,
    // A page is one script, however long.
    chunkSizeWarningLimit: Infinity,
  },
} as const

/** What the first texts are written in. The view would ask for them only when it draws a text. */
const firstFonts = /(jersey-10|jersey-20|noto-sans)-latin-400-normal-.*\.woff2$/

function pageFile(page: Page): Plugin {
  return {
    name: 'page-file',
    async generateBundle(_, bundle) {
      const { styles, sources } = await headStyles()
      for (const file of sources) this.addWatchFile(file)
      const fonts = Object.keys(bundle)
        .filter((file) => firstFonts.test(file))
        .map((file) => `<link rel="preload" as="font" crossorigin href="${file}" />`)
      this.emitFile({
        type: 'asset',
        fileName: 'index.html',
        source: `<!doctype html>
<html>
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${page.title}</title>
    ${fonts.join('\n    ')}
    ${styles}
    <link rel="stylesheet" href="${page.name}.css" />
    <script defer src="${page.name}.js"></script>
  </head>
  <body>
    <div id="root"></div>
  </body>
</html>
`,
      })
    },
  }
}

/** The bundler writes every picture that a module names, also where it left the module out. */
function usedFilesOnly(): Plugin {
  return {
    name: 'used-files-only',
    enforce: 'post',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const files = Object.values(bundle)
        const texts = files.map((file) => {
          if (file.type === 'chunk') return file.code
          return /\.(css|html)$/.test(file.fileName) ? String(file.source) : ''
        })
        for (const { fileName } of files) {
          const isUsed = texts.some((text) => text.includes(fileName))
          if (fileName.startsWith('assets/') && !isUsed) delete bundle[fileName]
        }
      },
    },
  }
}

/** Right-to-left languages get the whole sheet mirrored; the page swaps one link for the other. */
function mirroredStyles(): Plugin {
  return {
    name: 'mirrored-styles',
    enforce: 'post',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'asset' || !file.fileName.endsWith('.css')) continue
          this.emitFile({
            type: 'asset',
            fileName: file.fileName.replace(/\.css$/, '.rtl.css'),
            source: rtlcss.process(String(file.source)),
          })
        }
      },
    },
  }
}
