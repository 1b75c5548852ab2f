import { noop } from 'es-toolkit'
import { defaultEqualityCheck, isSameImmutable } from './defaultEqualityCheck'
import type { Cleanup, EqualityCheck, Facet, Listener, NoValue, WritableFacet } from './facet'
import { NO_VALUE } from './facet'
import { batchWith } from './scheduler'

export interface FacetOptions<T> {
  initialValue: T | NoValue
  /** Called with the first observer; what it returns is called when the last one has left. */
  startSubscription?: (update: (value: T) => void) => Cleanup | void
  /** Values that it finds equal are skipped; null lets every value through. */
  equalityCheck?: EqualityCheck<T> | null
}

/** A value that changes by being set, and tells its listeners. */
export function createFacet<T>({
  initialValue,
  startSubscription,
  equalityCheck = defaultEqualityCheck,
}: FacetOptions<T>): WritableFacet<T> {
  return startSubscription || equalityCheck !== defaultEqualityCheck
    ? new CheckedCell(initialValue, equalityCheck, startSubscription)
    : new Cell(initialValue)
}

/**
 * A cell: one held value and its listeners. A page has tens of thousands, mostly with one listener,
 * so a cell is one small object, and only a second listener brings a set for all but the first.
 *
 * Listeners are called straight from where they are held, in the order they came, so one that is
 * removed while a change is being told is not called any more, and one that is added hears of it too.
 */
class Cell<T> implements WritableFacet<T> {
  // Only declared: the build would define fields one by one, which is slow, for old script engines.
  declare protected held: T | NoValue
  declare private first: Listener<T> | undefined
  declare private others: Set<Listener<T>> | undefined
  declare private setter: ((value: T) => void) | undefined

  constructor(initialValue: T | NoValue) {
    this.held = initialValue
    this.first = undefined
    this.others = undefined
    this.setter = undefined
  }

  /** Made when it is first asked for: most cells on a new screen are only read. */
  get set() {
    return (this.setter ??= (value) => {
      if (!this.isHeld(value)) this.change(value)
    })
  }

  get() {
    return this.held
  }

  setWithCallback(setter: (previous: T | NoValue) => T | NoValue) {
    const value = setter(this.held)
    if (value === NO_VALUE) this.reset(NO_VALUE)
    else this.set(value)
  }

  observe(listener: Listener<T>): Cleanup {
    if (!this.isObserved()) this.first = listener
    else if (listener !== this.first) (this.others ??= new Set()).add(listener)
    try {
      if (this.held !== NO_VALUE) listener(this.held)
    } catch (error) {
      // It would throw again at every change, and those behind it would hear of none.
      this.remove(listener)
      throw error
    }
    return () => this.remove(listener)
  }

  protected isObserved() {
    return this.first !== undefined || (this.others !== undefined && this.others.size > 0)
  }

  protected remove(listener: Listener<T>) {
    if (listener === this.first) this.first = undefined
    else this.others?.delete(listener)
  }

  protected reset(value: T | NoValue) {
    this.held = value
  }

  /** Nearly every cell has the default check, which needs no comparator. */
  protected isHeld(value: T) {
    return isSameImmutable(this.held, value)
  }

  private change(value: T) {
    this.held = value
    batchWith(Cell.notify, this)
  }

  private static notify<T>(cell: Cell<T>) {
    // Read again for each listener: one of them may have set the cell anew.
    cell.first?.(cell.held as T)
    if (cell.others) for (const listener of cell.others) listener(cell.held as T)
  }
}

/**
 * A cell with a source, a check of its own, or both. One with a source forgets its value when the
 * last listener leaves, since nothing feeds it then.
 */
class CheckedCell<T> extends Cell<T> {
  private isEqual: ((next: T) => boolean) | undefined
  private cleanup: Cleanup | void = undefined

  constructor(
    private initialValue: T | NoValue,
    private equalityCheck: EqualityCheck<T> | null,
    private startSubscription: FacetOptions<T>['startSubscription'],
  ) {
    super(initialValue)
    this.isEqual = equalityCheck?.()
  }

  protected override isHeld(value: T) {
    return this.equalityCheck === defaultEqualityCheck
      ? super.isHeld(value)
      : this.isEqual?.(value) === true
  }

  override observe(listener: Listener<T>): Cleanup {
    const isFirst = !this.isObserved()
    const unsubscribe = super.observe(listener)
    if (!isFirst || !this.startSubscription) return unsubscribe
    try {
      this.cleanup = this.startSubscription(this.set)
    } catch (error) {
      unsubscribe()
      // A source that failed may have sent something first.
      this.reset(this.initialValue)
      throw error
    }
    return unsubscribe
  }

  protected override remove(listener: Listener<T>) {
    super.remove(listener)
    if (this.isObserved() || !this.cleanup) return
    const end = this.cleanup
    this.cleanup = undefined
    this.reset(this.initialValue)
    end()
  }

  protected override reset(value: T | NoValue) {
    super.reset(value)
    this.isEqual = this.equalityCheck?.()
  }
}

/** A facet that always holds the same value: for defaults and constants. */
export function createStaticFacet<T>(value: T): Facet<T> {
  return {
    get: () => value,
    observe: (listener) => {
      listener(value)
      return noop
    },
  }
}
