import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { expect, it } from 'vitest'
import { root } from './root'

it('says in one sentence that the port is taken, and fails', async () => {
  const other = createServer().listen(0, '127.0.0.1')
  await once(other, 'listening')
  const address = other.address()
  const port = typeof address === 'object' ? String(address?.port) : ''
  const { status, stderr } = spawnSync('node', ['build/run.js', 'serve'], {
    cwd: root,
    env: { ...process.env, PORT: port },
    encoding: 'utf8',
  })
  other.close()
  expect([status, stderr]).toEqual([1, `Port ${port} is taken. Set PORT to choose another.\n`])
})
