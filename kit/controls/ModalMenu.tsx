/*
 * Opens one ModalMenu with either three or twenty options and shows which value was chosen last.
 * The open facet holds the name of the list asked for, and both isOpen and items are derived from
 * it. A selection is stored before the menu closes, while closing without one leaves the earlier
 * choice standing.
 */
import { Button, ModalMenu, Typography } from '@pallix/ui'
import { IconPlus } from '@pallix/ui-icons'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const few = [
  { value: 'edit', label: 'Edit' },
  { value: 'copy', label: 'Make a copy', Icon: IconPlus },
  { value: 'delete', label: 'Delete', disabled: true, description: 'Only the owner can' },
]
/**
 * Index 2 is marked as selected, which is 'option-3'. The mark is fixed and does not follow what
 * is chosen later.
 */
const many = Array.from({ length: 20 }, (_, index) => ({
  value: `option-${index + 1}`,
  label: `Option ${index + 1}`,
  isSelectable: true,
  isSelected: index === 2,
  testId: `option-${index + 1}`,
}))

export default function ModalMenus() {
  const [open, setOpen] = useFacetState('')
  const [chosen, setChosen] = useFacetState('nothing')
  const close = () => setOpen('')
  // Receives the value of an option and not its label, so the page reads "Chosen: edit" for the
  // entry labelled Edit.
  const choose = (value: string) => {
    setChosen(value)
    close()
  }
  return (
    <>
      <Ground>
        <div className={styles.row}>
          <Button data-testid="few" onClick={() => setOpen('few')}>
            Three options
          </Button>
          <Button data-testid="many" onClick={() => setOpen('many')}>
            Twenty options
          </Button>
        </div>
        <Typography type="body">
          {useFacetMap((chosen) => `Chosen: ${chosen}`, [], [chosen])}
        </Typography>
      </Ground>
      <ModalMenu
        isOpen={useFacetMap((open) => open !== '', [], [open])}
        title="Mossy Hollow"
        items={useFacetMap((open) => (open === 'few' ? few : many), [], [open])}
        onItemSelect={choose}
        onClose={close}
      />
    </>
  )
}
