/*
 * Serves built files on the local address, from a folder picked by the first part of the path. A
 * request goes through the reading of its address, the special names, the table of folders and the
 * check of the file; what fits nowhere gets a 404. HTML is read whole to put the host script in,
 * other files are streamed. Responses to `/news` stay open in a shared set, which `tell` writes
 * to.
 */
import { createReadStream, existsSync, statSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { createServer, type ServerResponse } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { root } from './root'

/** What each first part of an address shows. */
const built: Record<string, string> = {
  menu: 'dist/menu',
  gameplay: 'dist/gameplay',
  kit: '.cache/pages/kit',
  host: '.cache/pages/host',
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
}

/** Serves built pages, each with the stand-in game's script in front of its own. */
export function serve(port: number, pages = built) {
  const folders: Record<string, string> = { ...pages, packs: 'host/packs' }
  const listeners = new Set<ServerResponse>()
  const server = createServer(async (request, response) => {
    const address = read(request.url)
    if (!address) return notFound(response)
    // `/menu/a/b.js` gives the name `menu` and the rest `a`, `b.js`; the empty part before the
    // first slash is skipped.
    const [, name = '', ...rest] = address.pathname.split('/')
    if (name === 'favicon.ico') return void response.writeHead(204).end()
    if (name === 'news') {
      response.writeHead(200, { 'content-type': 'text/event-stream' }).flushHeaders()
      listeners.add(response)
      return void request.once('close', () => listeners.delete(response))
    }
    // Only the table's own keys count, so `/constructor` finds no folder instead of an inherited
    // function.
    const folder = Object.hasOwn(folders, name) ? folders[name] : undefined
    if (!folder) return notFound(response)
    // `/menu` has no rest and is sent to `/menu/`, or relative links would miss the folder.
    // `/menu/` has one empty part, which becomes `index.html`.
    if (rest.length === 0) return redirect(response, `/${name}/${address.search}`)
    // With its leading slash the path is absolute, so `normalize` drops any `..` that would climb
    // above it before the folder is joined on.
    const file = join(root, folder, normalize(`/${rest.join('/') || 'index.html'}`))
    if (!existsSync(file) || !statSync(file).isFile()) return notFound(response)
    const type = types[extname(file)] ?? 'application/octet-stream'
    response.writeHead(200, { 'content-type': type, 'cache-control': 'no-store' })
    if (extname(file) === '.html') response.end(withGame(await readFile(file, 'utf8')))
    else createReadStream(file).pipe(response)
  })
  /** Tells every open page that listens at `/news`. */
  const tell = (news: string) => listeners.forEach((page) => page.write(`data: ${news}\n\n`))
  return new Promise<{ port: number; tell: typeof tell; close: () => void }>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code !== 'EADDRINUSE') return reject(error)
      console.error(`Port ${port} is taken. Set PORT to choose another.`)
      process.exit(1)
    })
    server.listen(port, '127.0.0.1', () => {
      const address = server.address()
      // Port 0 has the system choose, so the number in use is known only once the server listens.
      const used = typeof address === 'object' && address ? address.port : port
      resolve({ port: used, tell, close: () => server.close() })
    })
  })
}

/** Nothing for an address that can't be read, such as `/menu/%`. */
function read(address = '/') {
  try {
    const { pathname, search } = new URL(address, 'http://localhost')
    return { pathname: decodeURIComponent(pathname), search }
  } catch {
    return undefined
  }
}

const withGame = (page: string) =>
  page.replace('<script defer', '<script src="/host/host.js"></script>\n    <script defer')

function notFound(response: ServerResponse) {
  response.writeHead(404, { 'content-type': 'text/plain' })
  response.end('Nothing here. The pages are at /menu/, /gameplay/ and /kit/.\n')
}

function redirect(response: ServerResponse, to: string) {
  response.writeHead(302, { location: to })
  response.end()
}
