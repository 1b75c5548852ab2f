/*
 * Shows the templates a player owns, or one of two messages if there are none. The list and the
 * connection are reduced to a single state, and that state decides which branch is mounted. The
 * sort and filter choices are held by the outermost component and handed down, where they turn the
 * owned list into the one shown. Importing and downloading both go through the shared template
 * operations, while starting and rating a template are a matter of navigation.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { EmptyStateMessage, type EmptyStateMessageProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetMemo,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { ownedWorldTemplateListFacet, type OwnedWorldTemplate } from '@vanilla/engine'
import { useMessageArt } from '../../components/messageArt'
import { NoInternetMessage } from '../../components/NoInternetMessage'
import { createFromTemplatePath, rateTemplatePath } from '../../helper/paths'
import { useIsDesktop, useIsOnline } from '../../hooks'
import importWorldIcon from '../../images/play/import-world-icon.png'
import small from '../../images/templates/no-templates-art-small.png'
import large from '../../images/templates/no-templates-art.png'
import { DownloadUnavailable } from './StartFromTemplateModals'
import { TabContentScrollWrapper } from './TabContentScrollWrapper'
import { TabInfo } from './TabInfo'
import { TemplateFilters } from './TemplateFilters'
import { filterTemplates, SortTemplatesBy, sortTemplates, TemplatesFilter } from './templateFilters'
import { TemplateGrid, type TemplateGridItemProps } from './TemplateGrid'
import { TemplateItem } from './TemplateItem'
import { useTemplateOperations } from './templateOperations'

/** What the player has: templates from the store, and imported ones. */
export function OwnedByMeTab() {
  const { t } = useLocalization('StartFromTemplateRoute.OwnedByMe')
  const templates = useFacetMap(
    ({ ownedTemplateWorldList }) => ownedTemplateWorldList,
    [],
    [useSharedFacet(ownedWorldTemplateListFacet)],
  )
  // The connection matters only for an empty list. Three templates give "templates" even when
  // offline, since installed ones can still be opened; none give "empty" online and "offline"
  // otherwise.
  const state = useFacetMap(
    ({ length }, isOnline) => {
      if (length > 0) return 'templates'
      return isOnline ? 'empty' : 'offline'
    },
    [],
    [templates, useIsOnline()],
  )
  // Held here: the list can be empty for a moment.
  const filters = useTemplateFilters()
  return (
    <NarrationContext text={joinNarration(t('.role'), t('.title'))}>
      <Mount when={state} condition="offline">
        <TabContentScrollWrapper>
          <NoInternetMessage
            text={t('.noInternetMessage')}
            buttons={useImportButton(t('.importButtonOffline'))}
          />
        </TabContentScrollWrapper>
      </Mount>
      <Mount when={state} condition="empty">
        <TabContentScrollWrapper>
          <NoContentMessage />
        </TabContentScrollWrapper>
      </Mount>
      <Mount when={state} condition="templates">
        <Templates templates={templates} filters={filters} />
      </Mount>
    </NarrationContext>
  )
}

/** How the player has the templates arranged. */
function useTemplateFilters() {
  // The returned object is spread into `TemplateFilters` as it is, so its keys double as prop
  // names there.
  const [selectedSortOption, handleSortChange] = useFacetState(SortTemplatesBy.NAME_AZ)
  const [selectedFilterOption, handleFilterChange] = useFacetState(TemplatesFilter.SHOW_ALL)
  return { selectedSortOption, selectedFilterOption, handleSortChange, handleFilterChange }
}

function NoContentMessage() {
  const { t } = useLocalization('StartFromTemplateRoute.OwnedByMe.noContentMessage')
  const { push } = useRouterAPI()
  // This button comes first and the import button's list is spread in after it. That list has one
  // entry on desktop and none elsewhere, so the message ends up with two buttons or one.
  const goToMarketplace = t('.goToMarketplaceButton')
  return (
    <EmptyStateMessage
      title={t('.title')}
      text={t('.message')}
      buttons={useFacetMap(
        (importButton) => [
          {
            text: goToMarketplace,
            inputLegend: goToMarketplace,
            onClick: () => push('/marketplace'),
          },
          ...importButton,
        ],
        [goToMarketplace, push],
        [useImportButton(t('.importButton'))],
      )}
      {...useMessageArt({ large, small })}
    />
  )
}

/**
 * Picks the plain array out of the types that the prop accepts, because only an array can be
 * spread into a longer list of buttons.
 */
type Buttons = Extract<EmptyStateMessageProps['buttons'], readonly unknown[]>

/** Where there are no files to choose, there is no button. */
function useImportButton(text: string): Facet<Buttons> {
  // The text arrives translated, since the offline and the empty message each word this button in
  // their own way. The result is a facet holding a list, so "no button" is simply an empty list.
  const { importTemplate } = useTemplateOperations()
  return useFacetMap(
    (isDesktop): Buttons =>
      isDesktop
        ? [{ text, inputLegend: text, imgSrc: importWorldIcon, onClick: importTemplate }]
        : [],
    [text, importTemplate],
    [useIsDesktop()],
  )
}

/** Imported templates are unknown to the store. */
const keyOfOwned = ({ ownedWorldTemplateData }: OwnedWorldTemplate) =>
  ownedWorldTemplateData.marketplaceId || ownedWorldTemplateData.localId

interface TemplatesProps {
  templates: Facet<ArrayLike<OwnedWorldTemplate>>
  /**
   * Taken from the hook, so that a choice added there is known here without a second declaration.
   */
  filters: ReturnType<typeof useTemplateFilters>
}

function Templates({ templates, filters }: TemplatesProps) {
  const { importTemplate } = useTemplateOperations()
  // These two choices shape the list below: it is filtered first, so only what remains has to be
  // sorted.
  const { selectedSortOption, selectedFilterOption } = filters
  // Every item reads the list: it is arranged once for all.
  const shown = useFacetMemo(
    (templates, filter, sort) => sortTemplates(filterTemplates(templates, filter), sort),
    [],
    [templates, selectedFilterOption, selectedSortOption],
  )
  // One element for two places: inside the grid while there are items, above it when the filter
  // leaves none. With five templates owned and none matching, `shown` is empty and the header is
  // mounted on its own. Moving between the places mounts it anew, which is one more reason for the
  // choices to live further up. The filters receive the full `templates`, not `shown`, so they
  // also know of those hidden at the moment.
  const header = (
    <>
      <Spacing size={2} />
      <OwnedInfo />
      <Spacing size={2} />
      <TemplateFilters
        {...filters}
        ownedTemplatesList={templates}
        onImportTemplate={importTemplate}
      />
      <Spacing size={2} />
    </>
  )
  return (
    <>
      {/* The list has its header only with a first template, but the filter has to stay in reach. */}
      <Mount when={useFacetMap(({ length }) => length === 0, [], [shown])}>{header}</Mount>
      <TemplateGrid
        templates={shown}
        keyOf={keyOfOwned}
        header={header}
        footer={<Spacing size={2} />}
        Item={OwnedItem}
      />
    </>
  )
}

/** A wide window has the way to import a template beside the filters. */
function OwnedInfo() {
  const { t } = useLocalization('StartFromTemplateRoute.OwnedByMe')
  const { importTemplate } = useTemplateOperations()
  // Unwrapped to a plain value because it selects a translation key during rendering. Comparing
  // with `true` makes anything but a clear yes count as "not desktop".
  const isDesktop = useFacetUnwrap(useIsDesktop()) === true
  // The link needs both conditions: a narrow desktop window has it, a wide one does not, and other
  // devices go without at any width.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  return (
    <TabInfo
      title={t('.title')}
      description={t(isDesktop ? '.descriptionDesktop' : '.description')}
      link={
        isDesktop && isNarrow ? { text: t('.descriptionLink'), onClick: importTemplate } : undefined
      }
    />
  )
}

function OwnedItem({
  templateData,
  index,
  numberOfTemplates,
  isNarrow,
}: TemplateGridItemProps<OwnedWorldTemplate>) {
  const { push } = useRouterAPI()
  const { downloadTemplate } = useTemplateOperations()
  const showDownloadUnavailable = DownloadUnavailable.useShowModal()
  // Most fields sit in this inner record, but `thumbnailPath` and `canBeRated` belong to the outer
  // template and are therefore read from `templateData` below.
  const data = useFacetMap(
    ({ ownedWorldTemplateData }) => ownedWorldTemplateData,
    [],
    [templateData],
  )
  const start = useFacetCallback(
    ({ isInstalled, localId, marketplaceId }, isOnline) =>
      () => {
        // Being installed is asked first, so a missing connection stops only a download and not
        // the start of a template that is already there. A press on one that is not installed
        // begins its download and does not go on to create a world.
        if (isInstalled) push(createFromTemplatePath(localId))
        else if (isOnline) downloadTemplate(marketplaceId, localId)
        else showDownloadUnavailable({})
      },
    [push, downloadTemplate, showDownloadUnavailable],
    [data, useIsOnline()],
  )
  // Rating goes by the local id, like starting does, and does not depend on the connection here.
  const rate = useFacetCallback(
    ({ localId }) =>
      () =>
        push(rateTemplatePath(localId)),
    [push],
    [data],
  )
  // Here too the narrated position is one more than the index, so the first item is announced as 1
  // and not 0.
  return (
    <TemplateItem
      isOwnedByMeTab
      isNarrow={isNarrow}
      name={useFacetMap(({ name }) => name, [], [data])}
      creator={useFacetMap(({ creator }) => creator, [], [data])}
      thumbnailPath={useFacetMap(({ thumbnailPath }) => thumbnailPath, [], [templateData])}
      isPremium={useFacetMap(({ isPremium }) => isPremium, [], [data])}
      isInstalled={useFacetMap(({ isInstalled }) => isInstalled, [], [data])}
      isRateable={useFacetMap(({ canBeRated }) => canBeRated, [], [templateData])}
      narrationIndex={useFacetMap((index) => index + 1, [], [index])}
      containerListLength={numberOfTemplates}
      onAction={start}
      onAdditionalAction={rate}
    />
  )
}
