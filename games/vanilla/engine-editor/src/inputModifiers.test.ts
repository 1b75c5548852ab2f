/*
 * Checks the way from modifier keys to flag bits and back. The first table sends each key list
 * through both functions that build the bits, which must agree; the second reads bits back as
 * names and keys.
 */
import { InputModifier, KeyboardKey } from '@vanilla/editor-events'
import { describe, expect, it } from 'vitest'
import {
  getEditorInputModifierFromKeyStates,
  getEditorInputModifierNameList,
  getInputModifierFromKeyList,
  getKeysFromInputModifier,
  isExclusiveInputModifier,
} from './inputModifiers'

const { SHIFT, CTRL, ALT, KEY_A } = KeyboardKey

describe('modifier keys', () => {
  // Flags are joined with OR, so SHIFT given twice counts once. The 6 is Control and Alt together,
  // with KEY_A ignored.
  it.each([
    [[], InputModifier.None],
    [[KEY_A], InputModifier.None],
    [[SHIFT, SHIFT], InputModifier.Shift],
    [[ALT, KEY_A, CTRL], 6],
  ])('of %j make %i', (keys, modifier) => {
    expect(getInputModifierFromKeyList(keys)).toBe(modifier)
    expect(
      getEditorInputModifierFromKeyStates(
        keys.includes(SHIFT),
        keys.includes(CTRL),
        keys.includes(ALT),
      ),
    ).toBe(modifier)
  })

  // None is a bit of its own, so None with Shift still counts as exclusive.
  it.each([
    [InputModifier.Any, ['CTRL', 'SHIFT', 'ALT'], false],
    [InputModifier.Shift | InputModifier.Alt, ['SHIFT', 'ALT'], false],
    [InputModifier.None, [], true],
    [InputModifier.None | InputModifier.Shift, ['SHIFT'], true],
    [InputModifier.Unused, [], false],
  ])('of %i are %j; wants none held: %s', (modifier, names, isExclusive) => {
    expect(getEditorInputModifierNameList(modifier)).toEqual(names)
    expect(getKeysFromInputModifier(modifier).map((key) => KeyboardKey[key])).toEqual(names)
    expect(isExclusiveInputModifier(modifier)).toBe(isExclusive)
  })
})
