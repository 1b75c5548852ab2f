/*
 * Checks the English texts against the source code that uses them, without running a page. The
 * text modules of this folder are loaded and their keys collected, while the sources under
 * packages and games are read as plain text and searched with regular expressions. Files that name
 * a namespace are checked for exact keys, and files that only pass keys on are checked loosely. A
 * last test derives keys from the table of server events. Since the folders are given as relative
 * paths, the tests have to run from the directory that holds them.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { expect, it } from 'vitest'

/**
 * Eager loading imports the modules at once, so their default exports can be read below without
 * waiting. The second pattern keeps this test from importing itself.
 */
const files = import.meta.glob<{ default: Record<string, string> }>(['./*.ts', '!**/*.test.ts'], {
  eager: true,
})
/**
 * The list keeps a key as often as files define it, which the search for duplicates needs; the set
 * made from it serves the exact lookups.
 */
const keys = Object.values(files).flatMap((file) => Object.keys(file.default))
const texts = new Set(keys)

/**
 * The lookbehind drops tests: a.ts and a.tsx stay, a.test.ts goes. Paths come back relative to the
 * folder that was read, so its name is put in front again to make them readable from here.
 */
const sources = ['packages', 'games'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => `${folder}/${file}`),
)

/**
 * Returns the first capture group of each match. The pattern needs the g flag, because matchAll
 * throws a TypeError without it.
 */
const allMatches = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), ([, match]) => match)

/**
 * Finds only namespaces written as a literal in single quotes, directly as the first argument. A
 * namespace held in a variable is not found, and the file then counts as one without a namespace.
 */
const namespacesIn = (source: string) => allMatches(source, /useLocalization\(\s*'([^']+)'/g)
/**
 * A key is a quoted string that starts with a dot and a letter, such as '.lan'. An import like
 * './pictures' doesn't match, as a slash follows its dot, but a file ending like '.css' does.
 */
const keysIn = (source: string) => allMatches(source, /['"`](\.[a-z][\w.]*)['"`]/gi)

// Looks across files: a key repeated inside one object literal has already collapsed into a single
// entry when Object.keys reads it.
it('no key has two texts', () => {
  // indexOf gives the first place of a key, so just the later occurrences remain and a failure
  // prints them by name.
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([])
})

// With the namespace WorldTag, the key '.lan' needs the text hbui.WorldTag.lan.
it('there is an English text for every key that the pages use', () => {
  // A file may use several namespaces, and the pattern can't tell which one a key belongs to, so a
  // key passes if one of them has it. Files without a namespace contribute nothing here; the next
  // test takes them.
  const missing = sources.flatMap((file) => {
    const source = readFileSync(file, 'utf8')
    const namespaces = namespacesIn(source)
    return (namespaces.length ? keysIn(source) : [])
      .filter((key) => !namespaces.some((name) => texts.has(`hbui.${name}${key}`)))
      .map((key) => `${namespaces.join(' or ')}${key} in ${file}`)
  })
  // Comparing the list with an empty one, instead of its length with zero, makes a failure show
  // each key with its file.
  expect(missing).toEqual([])
})

// These files hold keys but no namespace, so a part of a known key is enough. That also admits a
// beginning which the code completes at run time: '.gameMode' passes because it occurs in
// hbui.CreateNewWorld.general.gameModeTitle.
it('keys that a file only hands on are, or begin, the key of a text', () => {
  // Strings that look like keys to the pattern but are the endings of file names.
  const fileEndings = ['.css', '.rtl']
  // Only the caller knows the namespace, so any will do.
  const isKnown = (key: string) =>
    fileEndings.includes(key) || keys.some((text) => text.includes(key))
  const missing = sources.flatMap((file) => {
    const source = readFileSync(file, 'utf8')
    // A file with a namespace has been held to the stricter test above, so it is left out here.
    if (file.endsWith('.pictures.ts') || namespacesIn(source).length) return []
    return keysIn(source)
      .filter((key) => !isKnown(key))
      .map((key) => `${key} in ${file}`)
  })
  expect(missing).toEqual([])
})

// The table is read as text, not imported, so the expression depends on how a row is written: the
// id first, then treatmentSize, then groupType directly after it if there is one.
it('there are English texts for every event of a server', () => {
  const table = readFileSync('games/vanilla/main/src/helper/vantalEventHelper.ts', 'utf8')
  const rows = table.matchAll(/\['(\w+)', \{ treatmentSize: '(\w+)'(, groupType)?/g)
  // A row with groupType needs two texts. For an id a of size b these are
  // hbui.VantalsStories.feedEvent.b.a and the same key with .grouped behind it; without groupType
  // the first is enough. The local keys hides the list of the whole folder.
  const keys = Array.from(rows).flatMap(([, id, size, isGrouped]) => {
    const key = `hbui.VantalsStories.feedEvent.${size}.${id}`
    return isGrouped ? [key, `${key}.grouped`] : [key]
  })
  // Guards the expression itself: if the table were written differently and no row matched, the
  // check below would pass on an empty list. The number counts keys, so a new event raises it by
  // one, or by two when it is grouped.
  expect(keys).toHaveLength(38)
  expect(keys.filter((key) => !texts.has(key))).toEqual([])
})
