/*
 * Takes a port chosen by the system in this process, then starts the serve task on the same port
 * and compares its exit status and message.
 */
import { spawnSync } from 'node:child_process'
import { expect, it } from 'vitest'
import { root } from './root'
import { serve } from './serve'

it('says in one sentence that the port is taken, and fails', async () => {
  const { port, close } = await serve(0)
  const { status, stderr } = spawnSync('node', ['build/run.js', 'serve'], {
    cwd: root,
    env: { ...process.env, PORT: String(port) },
    encoding: 'utf8',
  })
  close()
  expect([status, stderr]).toEqual([1, `Port ${port} is taken. Set PORT to choose another.\n`])
})
