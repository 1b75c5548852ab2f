/*
 * Shows two dropdowns with the same options, one with extra narration hints and one with a primary
 * button and no arrow. Both read and write the same order facet, so a choice in one shows in the
 * other.
 */
import { useFacetState } from '@pallix/vessa'
import { ModalMenuDropdown } from '../../games/vanilla/main/src/components/ModalMenuDropdown'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The second argument of map is the index, so the values are 0, 1 and 2.
 */
const options = ['Newest first', 'Oldest first', 'By name'].map((label, value) => ({
  label,
  value,
}))

export default function ModalMenuDropdowns() {
  // Matches none of the values, so no option is chosen at first.
  const [order, setOrder] = useFacetState(-1)
  return (
    <Ground>
      <div className={styles.narrow}>
        <ModalMenuDropdown
          title="Order of players"
          options={options}
          value={order}
          onItemSelect={setOrder}
          dropdownOptionRoleHint="Order"
          dropdownEnumeration="1 of 2"
        />
        <ModalMenuDropdown
          title="Order of players"
          options={options}
          value={order}
          onItemSelect={setOrder}
          buttonRole="primary"
          hideDownArrow
        />
      </div>
    </Ground>
  )
}
