/*
 * Compares the exact strings that come out for single edits. The translator hands back its key
 * unchanged, so each expected text shows which phrases were chosen and in what order.
 */
import { expect, it } from 'vitest'
import { inputChangesToNarration } from './inputChangesToNarration'

/**
 * The index stays 0 because the narration does not read it.
 */
const say = (text: string, addedChars: string, removedChars = '', invalidChars = '') =>
  inputChangesToNarration(text, { addedChars, removedChars, invalidChars, index: 0 }, (key) => key)

it.each([
  ['an added letter, then the text', say('ab', 'b'), 'b .addedNarration . . ab'],
  [
    'what replaces what, and what was refused',
    say('ayz', 'yz', 'b', '\n'),
    'b .replacedNarration y z \n .invalidNarration . . ayz',
  ],
  ['the last letter removed', say('', '', 'ab'), 'a b .removedNarration'],
  ['nothing for an edit that was refused as a whole', say('a', '', '', '%'), undefined],
  ['an emoji as one', say('👩‍🚀', '👩‍🚀🇫🇷👍🏽é'), '👩‍🚀 🇫🇷 👍🏽 é .addedNarration . . 👩‍🚀'],
])('says %s', (_, said, expected) => expect(said).toBe(expected))
