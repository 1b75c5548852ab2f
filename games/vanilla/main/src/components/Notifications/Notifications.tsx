/*
 * Stacks the banners that tell a player what is special about a world's settings, from lost
 * achievements to hardcore mode. Conditions come from the props, the device and the build, and are
 * mapped to boolean facets that each mount one `Notice`. The multiplayer state and the hardcore
 * tab are unwrapped into plain values instead. A combined facet mounts the wrapper while at least
 * one banner shows, so the condition of a new banner has to be added there as well.
 */
import type { ReactNode } from 'react'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Banner, type BannerProps } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Image, Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  NO_VALUE,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { GeneralMultiplayerWarningStateEnum, isTuviBuildSelector } from '@vanilla/engine'
import bottle from '../../images/notices/achievement-bottle.png'
import { AchievementsDisabledModal } from '../AchievementsDisabledModal'
import { UnlockTemplateSettingsModal } from '../UnlockTemplateSettingsModal'
import { MAIN_BUTTON } from '../WorldSettings/constants'
import { getHardcoreModeMessageKey, type HardcoreModeMessageTab } from './HardcoreModeMessageTab'
import { getWarningMessage } from './getWarningMessage'
import styles from './Notifications.module.css'

const { NONE, NON_MULTIPLAYER_SKIN_EQUIPPED } = GeneralMultiplayerWarningStateEnum

export interface NotificationsProps {
  /** The settings come from a template and can't be changed. */
  isLockedTemplate: Facet<boolean>
  /**
   * Not enough by itself for the banner, which stays away in an editor world and in a build that
   * `isTuviBuildSelector` reports.
   */
  isAchievementsDisabled: Facet<boolean>
  /** Why, as `useAchievementsDisabledMessages` lists it. */
  achievementsDisabledMessages: Facet<readonly string[]>
  /**
   * Left out, it counts as `NONE`. A state can also go without a banner because it has no text on
   * the current platform.
   */
  multiplayerWarningState?: FacetProp<GeneralMultiplayerWarningStateEnum>
  experimentsWarningEnabled?: boolean
  /**
   * Only handed on to the unlock modal; nothing here calls it.
   */
  onUnlockTemplateSettings: () => void
  /** The world is made for the game's editor. */
  isEditorWorld: Facet<boolean>
  /**
   * With `undefined` there is no hardcore banner.
   */
  hardcoreModeMessageTab?: FacetProp<HardcoreModeMessageTab | undefined>
}

/** What players should know about the settings of a world, above the settings themselves. */
export function Notifications({
  isLockedTemplate,
  isAchievementsDisabled,
  achievementsDisabledMessages,
  experimentsWarningEnabled = false,
  onUnlockTemplateSettings,
  isEditorWorld,
  ...props
}: NotificationsProps) {
  // Both change the tree, and that seldom.
  const multiplayerWarningState = useFacetUnwrap(props.multiplayerWarningState ?? NONE)
  const hardcoreModeMessageTab = useFacetUnwrap(props.hardcoreModeMessageTab)
  const { t } = useLocalization('Notifications')
  const { push } = useRouterAPI()
  const showAchievementsDisabled = AchievementsDisabledModal.useShowModal()
  const showUnlockSettings = UnlockTemplateSettingsModal.useShowModal()
  const device = useSharedFacet(deviceInformationFacet)

  // Neither schools nor the editor have achievements.
  const hasLostAchievements = useFacetMap(
    (isDisabled, isTuviBuild, isEditorWorld) => isDisabled && !isTuviBuild && !isEditorWorld,
    [],
    [isAchievementsDisabled, useSharedFacet(isTuviBuildSelector), isEditorWorld],
  )
  // The state is a plain value by now and so belongs to the dependencies, while the platform still
  // comes through the facet. A state that has no value yet is treated like one without a text.
  const multiplayerWarning = useFacetMap(
    ({ platform }) =>
      multiplayerWarningState === NO_VALUE
        ? ''
        : getWarningMessage(multiplayerWarningState, platform, t),
    [multiplayerWarningState, t],
    [device],
  )
  // The empty text is the sign for "no warning". Testing the text and not the state keeps an empty
  // banner away, for example for a third-party disconnection on PS5.
  const hasMultiplayerWarning = useFacetMap((text) => text !== '', [], [multiplayerWarning])
  // While the template is locked, the notice about unlocking stands in for this one.
  const hasExperimentsWarning = useFacetMap(
    (isLocked) => experimentsWarningEnabled && !isLocked,
    [experimentsWarningEnabled],
    [isLockedTemplate],
  )
  const isStorageLow = useFacetMap(({ isStorageLow }) => isStorageLow, [], [device])
  // Both ways of having no tab must be ruled out. The check also narrows the type, so that the tab
  // can be passed to `getHardcoreModeMessageKey` further down.
  const hasHardcoreMessage =
    hardcoreModeMessageTab !== undefined && hardcoreModeMessageTab !== NO_VALUE
  // Takes the facets as one list, so another condition only needs another entry. The hardcore flag
  // is a plain value and comes in through the dependencies. With experiments enabled on a locked
  // template, `hasExperimentsWarning` is false but `isLockedTemplate` is true, so the wrapper is
  // mounted.
  const isAnyShown = useFacetMap(
    (...areShown) => hasHardcoreMessage || areShown.includes(true),
    [hasHardcoreMessage],
    [
      hasLostAchievements,
      hasMultiplayerWarning,
      hasExperimentsWarning,
      isLockedTemplate,
      isStorageLow,
    ],
  )

  // The order of the notices here is their order on the screen, and the test holds them to it. The
  // achievements modal is given the facet of messages itself, not the list it holds at the time of
  // the click.
  return (
    <Mount when={isAnyShown}>
      <div className={styles.notices}>
        <Notice when={hasLostAchievements} role="neutral100" gamepadIndex={0}>
          <Image src={bottle} className={styles.bottle} imageRendering="pixelated" />
          <Spacing size={2} />
          <Banner.Text>{t('.achievementsDisabled')}</Banner.Text>
          <Spacing size={1} />
          <Banner.Link
            gamepadIndex={0}
            onClick={() => showAchievementsDisabled({ achievementsDisabledMessages })}
          >
            {t('.readMoreLink')}
          </Banner.Link>
        </Notice>
        <Notice when={hasMultiplayerWarning} role="informative" gamepadIndex={2}>
          <Banner.Text>{multiplayerWarning}</Banner.Text>
          {multiplayerWarningState === NON_MULTIPLAYER_SKIN_EQUIPPED && (
            <>
              <Spacing size={1} />
              <Banner.Link gamepadIndex={3} onClick={() => push('/persona')}>
                {t('.changeSkinLink')}
              </Banner.Link>
            </>
          )}
        </Notice>
        <Notice when={hasExperimentsWarning} role="informative" gamepadIndex={4}>
          <Banner.Text>{t('.experimentsWarning.informationMessage')}</Banner.Text>
        </Notice>
        <Notice when={isLockedTemplate} role="informative" gamepadIndex={5}>
          <Banner.Text>{t('.unlockSettingsMessage')}</Banner.Text>
          <Spacing size={1} />
          <Banner.Link
            gamepadIndex={1}
            onClick={() =>
              showUnlockSettings({ onUnlockTemplateSettings, mainButtonAlias: MAIN_BUTTON })
            }
          >
            {t('.unlockSettingsLink')}
          </Banner.Link>
        </Notice>
        <Notice when={isStorageLow} role="noticeTint" gamepadIndex={6}>
          <Banner.Text>{t('.notEnoughStorage')}</Banner.Text>
          <Spacing size={1} />
          <Banner.Link gamepadIndex={0} onClick={() => push('/settings/storage')}>
            {t('.freeSpace')}
          </Banner.Link>
        </Notice>
        {hasHardcoreMessage && (
          <Panel compact isTransparent>
            <Banner role="informative" gamepadIndex={7}>
              <Banner.Text>{t(getHardcoreModeMessageKey(hardcoreModeMessageTab))}</Banner.Text>
            </Banner>
          </Panel>
        )}
      </div>
    </Mount>
  )
}

interface NoticeProps extends Pick<BannerProps, 'role' | 'gamepadIndex'> {
  when: Facet<boolean>
  children: ReactNode
}

/**
 * `Mount` is outermost, so a notice that doesn't apply leaves no empty panel in the stack. The
 * role, the gamepad index and the children all reach the `Banner` through the spread.
 */
function Notice({ when, ...props }: NoticeProps) {
  return (
    <Mount when={when}>
      <Panel compact isTransparent>
        <Banner {...props} />
      </Panel>
    </Mount>
  )
}
