// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { beforeEach, describe, expect, it, vi } from 'vitest'

/**
 * The colour can vary so that two collections may share an id and still differ in their rules.
 */
const collection = (id: string, color = 'red') => ({
  id,
  color: { primary: { background: { default: color } } },
})

/** The package as a page loads it: with what the page's head holds at that moment. */
async function load(head = '') {
  // The head has to be filled before the import, so that the package finds these styles whenever
  // it looks for them.
  document.head.innerHTML = head
  document.body.innerHTML = ''
  // Makes the import below run the modules afresh; otherwise tokens kept by id would pass from one
  // load to the next.
  vi.resetModules()
  return import('./index')
}

/**
 * Queries anew at each call, since rendering adds elements.
 */
const styles = () => Array.from(document.head.querySelectorAll('style'))

describe('a page', () => {
  // Keeps a console spy set in one test from reaching the next.
  beforeEach(() => void vi.restoreAllMocks())

  it('keeps the rules that its file carries and adds each other collection once', async () => {
    const tokens = await load()
    const written = tokens.collectionCreator(collection('written'))
    // A second load plays the page that receives the finished markup. It shares no module state
    // with the first, so it can know of the written rules only from its head.
    const page = await load(tokens.collectionToStyleElement(written))
    // Held before rendering, to prove afterwards that the same node is still there and was not
    // replaced by an equal one.
    const carried = styles()[0]
    const added = page.collectionCreator(collection('added'))

    render(
      <page.SemanticCollectionsManager>
        <page.SemanticTokensProvider collection={written}>
          <page.SemanticTokensProvider collection={added} />
          <page.SemanticTokensProvider
            collection={page.collectionCreator(collection('added', 'blue'))}
          />
        </page.SemanticTokensProvider>
      </page.SemanticCollectionsManager>,
      document.body,
    )

    // Three collections are rendered, but two share the id "added". Only the red one, which comes
    // first, gets an element; the blue one adds nothing.
    expect(styles()).toHaveLength(2)
    expect(styles()[0]).toBe(carried)
    expect(carried.textContent).toBe(page.collectionToClassName(written))
    expect(styles()[1].id).toBe('semantic-tokens-collection-id-added')
    expect(styles()[1].textContent).toBe(page.collectionToClassName(added))
  })

  it('gives components the role and the collection in scope', async () => {
    const page = await load()
    const { SemanticRoleProvider, SemanticTokensProvider } = page
    const seen: Record<string, unknown> = {}
    const Probe = ({ name }: { name: string }) => {
      // Reads the role in scope in both ways the hook offers, by name and through the record of
      // all roles, which must agree.
      seen[name] = page.useSemanticColors('inherit').background.base
      seen[`${name}, all`] = page.useSemanticColors().inherit.background.base
      return null
    }
    const within = (children: ReactNode) => (
      <SemanticTokensProvider collection={page.collectionCreator(collection('outer'))}>
        {children}
      </SemanticTokensProvider>
    )
    render(
      within(
        <>
          <Probe name="no role" />
          <SemanticRoleProvider role="primary">
            <Probe name="role" />
            <SemanticRoleProvider role="inherit">
              <SemanticTokensProvider>
                <Probe name="inherited" />
              </SemanticTokensProvider>
            </SemanticRoleProvider>
          </SemanticRoleProvider>
        </>,
      ),
      document.body,
    )
    const background = 'outer-primary-background'
    // Only primary has a background, so without a role provider there is no class. The innermost
    // probe shows that a role of "inherit" passes primary on, and that a provider without a
    // collection keeps the outer tokens.
    expect(seen).toEqual({
      'no role': undefined,
      'no role, all': undefined,
      role: background,
      'role, all': background,
      inherited: background,
      'inherited, all': background,
    })
  })

  it('says so when a component stands outside every collection', async () => {
    const page = await load()
    const error = vi.spyOn(console, 'error').mockImplementation(() => {})
    // A start value other than undefined shows that the component really ran and read the sound.
    let press: unknown = 'unread'
    const Probe = () => {
      press = page.useSemanticSounds('primary').press
      return null
    }
    render(<Probe />, document.body)
    expect(press).toBeUndefined()
    // The hook reports the missing provider and still returns tokens, so rendering goes on without
    // a sound.
    expect(error).toHaveBeenCalledExactlyOnceWith(
      'Trying to use tokens context outside of provider.',
    )
  })
})
