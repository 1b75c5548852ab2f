/*
 * Shows the building blocks of a pressable element on a neutral background: a title bar, items in
 * several widths and states, and some loose parts such as an outline and a spinner. The local Item
 * stacks reflection, focus and text inside one InteractivePrimitive and counts its own presses.
 * Items can be nested, and since each has its own counter, the numbers show which of them took a
 * press.
 */
import {
  Focus,
  focusClass,
  IconCrossWhite,
  InteractivePrimitive,
  NavigationButton,
  Outline,
  Reflection,
  Spacing,
  Spinner,
  TitleBar,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { clsx } from 'clsx'

export default function InteractivePrimitives() {
  const { background } = useSemanticColors('neutral')
  return (
    <fast-div className={background.base} style={{ width: '48rem', padding: '2.4rem' }}>
      <TitleBar
        role="neutral"
        left={<TitleBar.Buttons.Back.Component />}
        right={<TitleBar.Buttons.Close.Component narrationPrefix="Items" />}
      >
        <Typography type="header4A">Items</Typography>
      </TitleBar>
      <Spacing size={4} />
      <Item name="wide" width="40rem" />
      <Item name="narrow" width="12rem" />
      <Item name="disabled" width="24rem" disabled />
      <Item name="slow" width="24rem" delayedClick role="destructive" />
      <Item name="card" width="32rem" role="neutral80">
        <Item name="inner" width="12rem" />
        <Item name="inner disabled" width="16rem" disabled />
      </Item>
      <fast-div style={{ flexDirection: 'row', alignItems: 'center' }}>
        <NavigationButton role="neutral" narrationText="Selected" selected>
          <IconCrossWhite />
        </NavigationButton>
        <Spacing size={7} />
        <fast-div style={{ width: '3.2rem', height: '3.2rem' }}>
          <Outline role="neutral" />
        </fast-div>
        <Spacing size={7} />
        <Spinner />
      </fast-div>
    </fast-div>
  )
}

/**
 * Everything InteractivePrimitive accepts may be passed as well; the name serves as label,
 * narration and test id.
 */
interface ItemProps extends InteractivePrimitiveProps {
  name: string
  width: string
  role?: InheritableRole
  children?: ReactNode
}

/** One item with all that can lie on it; it counts what it was pressed. */
function Item({ name, width, role = 'primary', children, ...props }: ItemProps) {
  // The updater form adds to the latest count, so quick presses in a row are not lost.
  const [count, setCount] = useFacetState(0)
  // The same role goes to the background, the reflection, the focus and the text, so that they
  // match. The remaining props are spread last on the primitive and therefore win over the
  // defaults set here: disabled and delayedClick arrive that way, but a caller's onClick or style
  // would replace the counting or the width. Children come after the text, which puts nested items
  // inside the pressable area.
  const { background, text } = useSemanticColors(role)
  return (
    <InteractivePrimitive
      onClick={() => setCount((count) => count + 1)}
      className={clsx(background.interactive, text.interactive)}
      classNameFocused={focusClass}
      style={{ width, padding: '1.2rem', margin: '0.8rem' }}
      narrationText={name}
      inputLegend="Select"
      data-testid={name}
      {...props}
    >
      <Reflection role={role} effect="bevel" />
      <Focus role={role} />
      <Typography type="body" role={role} interactive>
        {useFacetMap((count) => `${name}: ${count}`, [], [count])}
      </Typography>
      {children}
    </InteractivePrimitive>
  )
}
