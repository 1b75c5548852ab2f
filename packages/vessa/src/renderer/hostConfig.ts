import { noop } from 'es-toolkit'
import type { HostConfig } from 'react-reconciler'
import { DefaultEventPriority } from 'react-reconciler/constants'
import {
  attach,
  cleanupElementContainer,
  isElementContainer,
  type ElementContainer,
  type TextInstance,
} from './container'
import {
  commitUpdate,
  createInstance,
  releaseUnplaced,
  resetSoleText,
  soleText,
  type Props,
} from './instance'

type Child = ElementContainer | TextInstance
type Timer = ReturnType<typeof setTimeout>

const HOST_CONTEXT = {}

function append(parent: ElementContainer, child: Child) {
  if (isElementContainer(child)) attach(parent, child)
  parent.element.appendChild(child.element)
}

function insertBefore(parent: ElementContainer, child: Child, sibling: Child) {
  if (isElementContainer(child)) attach(parent, child)
  parent.element.insertBefore(child.element, sibling.element)
}

function remove(parent: ElementContainer, child: Child) {
  if (isElementContainer(child)) cleanupElementContainer(child)
  parent.element.removeChild(child.element)
}

type Host = HostConfig<
  string, // the kind of an element
  Props,
  ElementContainer, // a root or the target of a portal
  ElementContainer, // an element
  TextInstance,
  never, // suspended nodes
  never, // nodes that a server drew
  Element | Text, // what references receive
  object, // the context handed down while drawing
  true, // what an update carries from its preparation to the commit
  never, // sets of children, which only persistent views have
  Timer,
  () => void // stands for no timer
>

/** What the reconciler asks of the view: which nodes exist, and where they hang. */
export function setupHostConfig(): Host {
  return {
    isPrimaryRenderer: true,
    supportsMutation: true,
    supportsPersistence: false,
    supportsHydration: false,

    createInstance,
    createTextInstance: (text) => ({ element: document.createTextNode(text) }),
    shouldSetTextContent: (_kind, props) => soleText(props) !== undefined,
    finalizeInitialChildren: () => false,
    getRootHostContext: () => HOST_CONTEXT,
    getChildHostContext: () => HOST_CONTEXT,
    getPublicInstance: (record) => record.element,

    // The props are compared once, at the commit.
    prepareUpdate: () => true,
    commitUpdate,
    commitTextUpdate: (record, _before, text) => {
      record.element.data = text
    },
    resetTextContent: resetSoleText,

    appendInitialChild: append,
    appendChild: append,
    appendChildToContainer: append,
    insertBefore,
    insertInContainerBefore: insertBefore,
    removeChild: remove,
    removeChildFromContainer: remove,
    // Called before the first render: what a root's element already holds stays.
    clearContainer: noop,

    scheduleTimeout: (run, delay) => setTimeout(run, delay),
    cancelTimeout: (timer) => clearTimeout(timer),
    noTimeout: noop,
    getCurrentEventPriority: () => DefaultEventPriority,

    prepareForCommit: () => null,
    resetAfterCommit: releaseUnplaced,
    preparePortalMount: noop,
    getInstanceFromNode: () => null,
    beforeActiveInstanceBlur: noop,
    afterActiveInstanceBlur: noop,
    prepareScopeUpdate: noop,
    getInstanceFromScope: () => null,
    detachDeletedInstance: noop,
  }
}
