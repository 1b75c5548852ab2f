/*
 * Builds the list of categories from the messages, the inbox settings, the platform and two
 * feature flags, and shows it as a side menu. The selected item follows the tab in the route;
 * choosing another replaces the route, which in turn moves the selection. Items are mounted
 * deferred, so the menu needs a DeferredMountProvider above it.
 */
import { DeferredMount, useIsDeferring } from '@pallix/deferred-mount'
import { isConsolePlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { SideMenu, Tag, Typography, type SideMenuItemProps } from '@pallix/ui'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  categorizedMessagesSelector,
  FeatureFlag,
  inboxSettingsSelector,
  useFeatureFlag,
} from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { IllustrativeMenuIcon } from '../../components/IllustrativeMenuIcon'
import { getCategories, type InboxCategory } from './categories'
import styles from './InboxRoute.module.css'

/** The categories, with how much in them is new. */
export function InboxSideMenu() {
  const { t } = useLocalization('InboxRoute')
  const showTrovel = useFeatureFlag(FeatureFlag.TrovelEnabled)
  const isFeedbackEnabled = useFeatureFlag(FeatureFlag.FeedbackLandingEnabled)
  // Feedback needs its flag and a platform that is not a console: with the flag on, a console
  // still doesn't show it. The categories are worked out again when a message, a setting, a flag
  // or the translation changes.
  const categories = useFacetMap(
    (unread, settings, { platform }) =>
      getCategories(t, {
        showTrovel,
        showFeedback: isFeedbackEnabled && !isConsolePlatform(platform),
        unread,
        settings,
      }),
    [t, showTrovel, isFeedbackEnabled],
    [
      useSharedFacet(categorizedMessagesSelector),
      useSharedFacet(inboxSettingsSelector),
      useSharedFacet(deviceInformationFacet),
    ],
  )
  // Focus goes to the item whose alias matches the tab in the route. The menu counts as loading as
  // long as items are still being deferred.
  return (
    <SideMenu
      loading={useIsDeferring()}
      spacingAroundSideMenu={false}
      // On another one, A would leave the category that is shown.
      delegateFocusByAlias={useFacetMap(
        ({ tab = '' }) => getCategoryAlias(tab),
        [],
        [useRouteParams<{ tab?: string }>()],
      )}
    >
      <SideMenu.ItemList items={categories} renderItem={renderItem} />
    </SideMenu>
  )
}

/**
 * Used both to name the items and to choose which of them gets the focus. The two have to match
 * exactly, so the alias should be built only here. A category with the value news would get
 * inbox-category-news.
 */
const getCategoryAlias = (category: string) => `inbox-category-${category}`

/**
 * Each item is wrapped on its own, so the mounting can be spread out instead of being done for the
 * whole menu at once.
 */
const renderItem = ({ item }: SideMenuItemProps<InboxCategory>) => (
  <DeferredMount>
    <SideMenuItem item={item} />
  </DeferredMount>
)

/** Shows a category. Categories take each other's place in the history: back leaves the inbox. */
function SideMenuItem({ item }: { item: Facet<InboxCategory> }) {
  const { t } = useLocalization('InboxRoute')
  const { replace } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const displayName = useFacetMap(({ displayName }) => displayName, [], [item])
  // The route is the only source of the selection. If it has no tab, no category is selected.
  const isSelected = useFacetMap(
    ({ tab }, { value }) => tab === value,
    [],
    [useRouteParams<{ tab?: string }>(), item],
  )
  // The category comes from the menu item as its value, and the telemetry name from the facet.
  const open = useFacetCallback(
    (isSelected, { telemetryButtonName }) =>
      (category: string) => {
        // Choosing the category that is already shown neither reports a click nor touches the
        // route.
        if (isSelected) return
        reportButton({ screen: 'Inbox', button: telemetryButtonName })
        replace(`/inbox/${category}`)
      },
    [reportButton, replace],
    [isSelected, item],
  )
  // The value has to equal the tab of the route, as it is compared with it and put into the path.
  // The count shows only if the category allows a badge and something is new: a count of 4 stays
  // hidden while shouldShowBadge is false, and 0 is never shown.
  return (
    <SideMenu.ListItem
      value={useFacetMap(({ value }) => value, [], [item])}
      selected={isSelected}
      onSelect={open}
      narrationText={displayName}
      gamepadAlias={useFacetMap(({ value }) => getCategoryAlias(value), [], [item])}
      inputLegend={t('.select')}
    >
      <SideMenu.ItemCell>
        <IllustrativeMenuIcon
          iconSrc={useFacetMap(({ imageUrl }) => imageUrl, [], [item])}
          selected={isSelected}
        />
      </SideMenu.ItemCell>
      <Typography type="body" className={styles.category}>
        <EllipsisPrimitive mayWrap>{displayName}</EllipsisPrimitive>
      </Typography>
      <Mount
        when={useFacetMap(({ count, shouldShowBadge }) => shouldShowBadge && count > 0, [], [item])}
      >
        <SideMenu.ItemCell margin="start">
          <Tag role="destructiveTint">{useFacetMap(({ count }) => String(count), [], [item])}</Tag>
        </SideMenu.ItemCell>
      </Mount>
    </SideMenu.ListItem>
  )
}
