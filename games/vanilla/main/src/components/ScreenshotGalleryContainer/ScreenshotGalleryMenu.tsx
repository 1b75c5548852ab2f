import { registerModal } from '@pallix/modal-manager'
import { ModalMenu, type ModalMenuProps } from '@pallix/ui'

export interface ScreenshotGalleryMenuProps extends Pick<
  ModalMenuProps<number>,
  'onClose' | 'onItemSelect' | 'title'
> {
  menuOptions: ModalMenuProps<number>['items']
}

/** What can be done with screenshots. It is open for as long as it is mounted. */
export const ScreenshotGalleryMenu = registerModal(
  ({ menuOptions, ...props }: ScreenshotGalleryMenuProps) => (
    <ModalMenu {...props} items={menuOptions} isOpen />
  ),
)
