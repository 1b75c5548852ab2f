import { SectionListVirtualized, Typography, type SectionListEntry } from '@pallix/ui'
import { Focus, focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { NO_VALUE, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/** 5,000 rows: a hundred sections of 49 trophies, each with its header. */
const sections = Array.from({ length: 100 }, (_, section) => ({
  title: `Chapter ${section + 1}`,
  role: section % 2 ? ('success' as const) : ('neutral' as const),
  data: Array.from({ length: 49 }, (_, index) => `Trophy ${section + 1}.${index + 1}`),
}))

/** A long list of sections; pressing a row names it above the list. */
export default function SectionListsVirtualized() {
  const [opened, setOpened] = useFacetState('none')
  return (
    <Ground>
      <Typography type="body">{useFacetMap((name) => `Opened: ${name}`, [], [opened])}</Typography>
      <div className={styles.list}>
        <SectionListVirtualized
          data={sections}
          rowSizeInRem={7}
          containerSizePixels={useSizeInPixelsFacet(48)}
          gamepadAlias="trophies"
          renderItem={(entry) => <Trophy entry={entry} onOpen={setOpened} />}
        />
      </div>
    </Ground>
  )
}

interface TrophyProps {
  entry: Facet<SectionListEntry<string>>
  onOpen: (name: string) => void
}

function Trophy({ entry, onOpen }: TrophyProps) {
  const { background, border, text } = useSemanticColors('neutral')
  const name = useFacetMap((entry) => (entry.isHeader ? NO_VALUE : entry.data), [], [entry])
  const open = () => {
    const current = entry.get()
    if (current !== NO_VALUE && !current.isHeader) onOpen(current.data)
  }
  return (
    <InteractivePrimitive
      className={clsx(styles.cell, background.interactive, border.base, text.interactive)}
      classNameFocused={focusClass}
      narrationText={name}
      inputLegend="Open"
      onClick={open}
    >
      <Focus inset />
      <Typography type="body">{name}</Typography>
    </InteractivePrimitive>
  )
}
