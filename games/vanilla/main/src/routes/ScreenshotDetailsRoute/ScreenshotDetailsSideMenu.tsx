/*
 * Offers the actions for a screenshot and moves through the list it belongs to. Buttons open one
 * shared modal, whose title and entries depend on which menu was asked for. Pagination and the
 * gamepad triggers both end in `moveTo`, which replaces the route with that of the neighbour. The
 * new route then comes back in through the props as a new index, so no position is stored here.
 */
import { useIsFocusInputGamepad } from '@pallix/device-information'
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { Button, Divider, Pagination, SideMenu, type ButtonProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { useCallback } from 'react'
import { ScreenshotGalleryMenu } from '../../components/ScreenshotGalleryContainer'
import { screenshotDetailsPath } from '../../helper/paths'
import { menus, type ScreenshotDetailsMenu } from './menus'
import type { ScreenshotDetailsParams, ScreenshotListPlacement } from './useScreenshotListPlacement'

export interface ScreenshotDetailsSideMenuProps {
  /**
   * Holds the arranged list, its length and the place of the shown screenshot, counted from 1.
   */
  screenshotListPlacement: Facet<ScreenshotListPlacement>
  /**
   * Only sort and filter are read here. They are passed on with each step so that the next screen
   * arranges its list the same way.
   */
  routeParams: Facet<ScreenshotDetailsParams>
}

/** What can be done with the screenshot, and the steps to its neighbours. */
export function ScreenshotDetailsSideMenu({
  screenshotListPlacement,
  routeParams,
}: ScreenshotDetailsSideMenuProps) {
  const { t: narrate } = useLocalization('ScreenshotDetailsSideMenu.narration')
  const { openMenu, menu } = useMenus()
  const { replace } = useRouterAPI()
  const index = useFacetMap(({ index }) => index, [], [screenshotListPlacement])
  const length = useFacetMap(({ length }) => length, [], [screenshotListPlacement])
  // Going back leads to the gallery, however many have been looked at.
  const moveTo = useFacetCallback(
    ({ screenshots }, { sort, filter }) =>
      (position: number) => {
        // Positions count from 1 and the array from 0. Before the first, position 0 reads
        // `screenshots[-1]`, and after the last of 5, position 6 reads `screenshots[5]`. Both are
        // undefined, so nothing happens and the list does not wrap around.
        const screenshot = screenshots[position - 1]
        if (screenshot) replace(screenshotDetailsPath(screenshot.id, sort, filter))
      },
    [replace],
    [screenshotListPlacement, routeParams],
  )
  // For the triggers, which know only a direction. When the shown screenshot is not in the list
  // the index is 0: a step forward leads to the first one, and a step back does nothing.
  const moveBy = useFacetCallback(
    (index) => (steps: number) => moveTo(index + steps),
    [moveTo],
    [index],
  )
  // The pagination is mounted only when there is more than one screenshot. The trigger shortcuts
  // stand outside that condition and rely on `moveTo` to ignore a step that leads nowhere.
  return (
    <>
      <SideMenu spacingAroundSideMenu={<Spacing size={2} />}>
        <SideMenu.Item>
          <MenuButton
            label=".share"
            position={1}
            variant="primary"
            onClick={() => openMenu('share')}
          />
          <Spacing size={1} />
          <Spacing size={1} />
          {/* The game has nothing to show for it yet. */}
          <MenuButton label=".fullImage" position={2} />
          <Spacing size={1} />
          <MenuButton label=".manage" position={3} onClick={() => openMenu('manage')} />
          <Spacing size={1} />
        </SideMenu.Item>
        <Mount when={useFacetMap((length) => length > 1, [], [length])}>
          <Divider />
          <SideMenu.Item>
            <Spacing size={2} />
            <Pagination
              counterStyle="index-counter-no-border"
              unlockMaxWidth
              totalPages={length}
              currentPage={index}
              onChange={moveTo}
              prevNarrationSuffix={narrate('.enumeration', ['4', '5'])}
              nextNarrationSuffix={narrate('.enumeration', ['5', '5'])}
            />
          </SideMenu.Item>
        </Mount>
      </SideMenu>
      <NextPrevShortcut next={false} onClick={() => moveBy(-1)} />
      <NextPrevShortcut next onClick={() => moveBy(1)} />
      {menu}
    </>
  )
}

interface MenuButtonProps extends Pick<ButtonProps, 'variant' | 'onClick'> {
  /** The key of its text. */
  label: string
  /**
   * Its place as spoken, from 1. The three buttons are counted with the two arrows of the
   * pagination, which are 4 and 5. Whoever adds a button has to change the total here and in the
   * pagination.
   */
  position: number
}

function MenuButton({ label, position, ...props }: MenuButtonProps) {
  const { t } = useLocalization('ScreenshotDetailsSideMenu')
  const { t: narrate } = useLocalization('ScreenshotDetailsSideMenu.narration')
  // The text serves as label, as input legend and as the start of the narration, where the role
  // and the place follow it.
  return (
    <Button
      {...props}
      linebreak
      inputLegend={t(label)}
      narrationPrefix={joinNarration(
        t(label),
        narrate('.buttonRole'),
        narrate('.enumeration', [String(position), '5']),
      )}
    >
      {t(label)}
    </Button>
  )
}

interface NextPrevShortcutProps {
  next: boolean
  onClick: () => void
}

/** The triggers lead through the gallery from anywhere on the screen. */
function NextPrevShortcut({ next, onClick }: NextPrevShortcutProps) {
  const { t } = useLocalization('ScreenshotDetailsSideMenu')
  // Rebuilt when the input changes: the shortcut is enabled only while a gamepad is in use.
  const options = useFacetMap(
    (isGamepad) => ({
      button: next ? ButtonType.RIGHT_TRIGGER : ButtonType.LEFT_TRIGGER,
      inputLegend: t(next ? '.nextImage' : '.previousImage'),
      disabled: !isGamepad,
    }),
    [t, next],
    [useIsFocusInputGamepad()],
  )
  return <LandmarkShortcut options={options} onClick={onClick} />
}

/**
 * One modal serves both menus. `kind` tells which of them it shows, and the caller has to render
 * the returned `menu` for it to appear.
 */
function useMenus() {
  const { t } = useLocalization('ScreenshotDetailsSideMenu')
  const { isVisible, show, hide } = ScreenshotGalleryMenu.useModal()
  const [kind, setKind] = useFacetState<ScreenshotDetailsMenu>('share')
  const openMenu = useCallback(
    (kind: ScreenshotDetailsMenu) => {
      // The kind is set before the modal is shown, so that it opens with the right title and
      // entries and not those of the menu opened last.
      setKind(kind)
      show()
    },
    [setKind, show],
  )
  // The kind doubles as a text key: `share` gives `.share`, the same text as on the button.
  const title = useFacetMap((kind) => t(`.${kind}`), [t], [kind])
  // The second of the three share entries gets the alias `screenshot-share-menu-options-2` and is
  // announced with the numbers 2 and 3. Both come from the array, so an entry added in `menus` is
  // counted without a change here.
  const options = useFacetMap(
    (kind) =>
      menus[kind].map(({ value, label }, index, { length }) => ({
        value,
        label: t(label),
        gamepadAlias: `screenshot-${kind}-menu-options-${index + 1}`,
        enumeration: t('.optionsEnumeration', [String(index + 1), String(length)]),
      })),
    [t],
    [kind],
  )
  const menu = (
    <Mount when={isVisible}>
      <ScreenshotGalleryMenu.Component
        title={title}
        menuOptions={options}
        onClose={hide}
        // The game can do none of it yet.
        onItemSelect={hide}
      />
    </Mount>
  )
  return { openMenu, menu }
}
