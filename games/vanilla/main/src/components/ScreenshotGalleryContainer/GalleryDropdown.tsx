import { usePropMap, type Facet } from '@pallix/vessa'
import { ModalMenuDropdown, type ModalMenuDropdownProps } from '../ModalMenuDropdown'
import styles from './ScreenshotGallery.module.css'

interface GalleryDropdownProps<Value> extends Pick<ModalMenuDropdownProps<Value>, 'options'> {
  value: Facet<Value>
  onChange: (value: Value) => void
}

/** One of the choices above the screenshots. Its menu has the current one for a title. */
export function GalleryDropdown<Value>({ options, value, onChange }: GalleryDropdownProps<Value>) {
  const title = usePropMap(
    (options, value) => options.find((option) => option.value === value)?.label ?? '',
    [],
    [options, value],
  )
  return (
    <div className={styles.dropdown}>
      <ModalMenuDropdown title={title} options={options} value={value} onItemSelect={onChange} />
    </div>
  )
}
