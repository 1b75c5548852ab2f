/*
 * Shows the player's screenshots in the shared gallery container and opens the details of the one
 * that is clicked. It also adds two buttons to the management row, the second of which opens a
 * menu mounted over the gallery. Loading and the lists come from hooks of the gallery component,
 * so what this route adds is navigation, texts and the menu's entries.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { IconInfo } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { Mount } from '@pallix/vessa'
import type { GalleryScreenshot } from '@vanilla/engine'
import { useCallback, useMemo, useRef } from 'react'
import {
  ScreenshotGalleryContainer,
  ScreenshotGalleryMenu,
  useGalleryScreenshotLists,
  useLoadScreenshots,
  type GalleryFilterTypes,
  type GallerySortOrders,
} from '../../components/ScreenshotGalleryContainer'
import { screenshotDetailsPath } from '../../helper/paths'
import manageIcon from '../../images/gallery/manage.png'
import styles from './ScreenshotGalleryRoute.module.css'

/** All screenshots that the player has taken. */
export function ScreenshotGalleryRoute() {
  const { t } = useLocalization('ScreenshotGalleryRoute')
  const { push } = useRouterAPI()
  // Called for its effect alone. The lists themselves are read further down through
  // `useGalleryScreenshotLists`.
  useLoadScreenshots()
  // Pushed, whereas the details screen replaces its own route when it moves to a neighbour, so
  // going back from there leads here. Sort order and filter travel in the path, from which the
  // details screen arranges its list again.
  const openDetails = useCallback(
    ({ id }: GalleryScreenshot, sortOrder: GallerySortOrders, filter: GalleryFilterTypes) =>
      push(screenshotDetailsPath(id, sortOrder, filter)),
    [push],
  )
  const menu = ScreenshotGalleryMenu.useModal()
  // Some hooks are called inside the elements, even within `Mount`. They still run on each render,
  // since this component builds those elements whether or not the menu is visible. Making one of
  // them conditional would break the order of hooks.
  return (
    <>
      <ScreenshotGalleryContainer
        headerText={t('.screenshotGalleryHeader')}
        showHeaderNumbers
        screenshotLists={useGalleryScreenshotLists()}
        onScreenshotClicked={openDetails}
        scrollViewRef={useRef<HTMLElement>(null)}
        managementRowButtons={
          <div className={styles.buttons}>
            <div className={styles.button}>
              {/* The game has nothing to show for it yet. */}
              <Button Icon={IconInfo} inputLegend={t('.info')} narrationPrefix={t('.info')} />
            </div>
            <Spacing size={2} />
            <div className={styles.button}>
              <Button
                imgSrc={manageIcon}
                inputLegend={t('.manage')}
                narrationPrefix={t('.manage')}
                onClick={menu.show}
              />
            </div>
          </div>
        }
      />
      <Mount when={menu.isVisible}>
        <ScreenshotGalleryMenu.Component
          title={t('.manageShowcased')}
          menuOptions={useManageOptions()}
          onClose={menu.hide}
          // The game can do neither yet.
          onItemSelect={menu.hide}
        />
      </Mount>
    </>
  )
}

enum ManageMenuOptions {
  DeviceStorage = 1,
  DeleteScreenshots = 2,
}

function useManageOptions() {
  const { t } = useLocalization('ScreenshotGalleryRoute')
  // Kept until `t` changes. The aliases count from 1, so the first entry is
  // `screenshot-manage-menu-options-1`, announced with the numbers 1 and 2. The total is the
  // array's length and follows when an entry is added.
  return useMemo(
    () =>
      [
        { value: ManageMenuOptions.DeviceStorage, label: t('.deviceStorage') },
        { value: ManageMenuOptions.DeleteScreenshots, label: t('.deleteScreenshots') },
      ].map((option, index, { length }) => ({
        ...option,
        gamepadAlias: `screenshot-manage-menu-options-${index + 1}`,
        enumeration: t('.optionsEnumeration', [String(index + 1), String(length)]),
      })),
    [t],
  )
}
