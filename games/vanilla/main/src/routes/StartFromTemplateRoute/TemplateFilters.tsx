/*
 * Draws the controls for the player's own templates: a dropdown for the order, one for the filter
 * with a count beside each choice, and a button for importing. None of the choices is kept here.
 * The selected values come in as facets and a new choice goes out through a handler, so the caller
 * has to update its facet for the choice to show.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Button, Grid } from '@pallix/ui'
import { BaseDropdown, type BaseDropdownProps } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetWrap, type Facet } from '@pallix/vessa'
import type { OwnedWorldTemplate } from '@vanilla/engine'
import { useMemo } from 'react'
import { useIsDesktop } from '../../hooks'
import importWorldIcon from '../../images/play/import-world-icon.png'
import styles from './StartFromTemplateRoute.module.css'
import { filterTemplates, SortTemplatesBy, TemplatesFilter } from './templateFilters'

export interface TemplateFiltersProps {
  /** All of the player's templates, whatever is shown of them. */
  ownedTemplatesList: Facet<ArrayLike<OwnedWorldTemplate>>
  selectedSortOption: Facet<SortTemplatesBy>
  selectedFilterOption: Facet<TemplatesFilter>
  handleSortChange: (option: SortTemplatesBy) => void
  handleFilterChange: (option: TemplatesFilter) => void
  /**
   * Reached only on desktop, and there only while the window is not narrow.
   */
  onImportTemplate: () => void
}

const { SHOW_ALL, MARKETPLACE, DOWNLOADED, IMPORTED } = TemplatesFilter

/** How the player's templates are arranged, and the way to more of them. */
export function TemplateFilters({
  ownedTemplatesList,
  selectedSortOption,
  selectedFilterOption,
  handleSortChange,
  handleFilterChange,
  onImportTemplate,
}: TemplateFiltersProps) {
  const { t } = useLocalization('StartFromTemplateRoute.OwnedByMe.Filters')
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // A plain array, since the labels depend on the language alone. It is remembered so that the
  // dropdown does not get new options at every render.
  const sortOptions = useMemo(
    () => [
      { value: SortTemplatesBy.NAME_AZ, label: t('.nameAZ') },
      { value: SortTemplatesBy.NAME_ZA, label: t('.nameZA') },
    ],
    [t],
  )
  // Counts over the full list and not over what the current filter leaves, so choosing one filter
  // does not change the numbers beside the others. The labels follow when a template is added or
  // removed.
  const filterOptions = useFacetMap(
    (templates) => {
      // Gives an array because the translation takes its parameters as a list: if two of five
      // templates pass the filter, the result is ["2"]. The list is gone through once for each
      // option.
      const count = (option: TemplatesFilter) => [String(filterTemplates(templates, option).length)]
      return [
        { value: SHOW_ALL, label: t('.showAll', count(SHOW_ALL)) },
        { value: MARKETPLACE, label: t('.marketplace', count(MARKETPLACE)) },
        { value: DOWNLOADED, label: t('.downloaded', count(DOWNLOADED)) },
        { value: IMPORTED, label: t('.imported', count(IMPORTED)) },
      ]
    },
    [t],
    [ownedTemplatesList],
  )
  // The filler column and the import button come and go together, so a narrow window keeps just
  // the two dropdowns.
  return (
    <div className={styles.filters}>
      <FilterDropdown
        options={sortOptions}
        value={selectedSortOption}
        onChange={handleSortChange}
      />
      <Spacing size={2} />
      <FilterDropdown
        // A choice can take this row away, for another one above the empty list: the focus finds it by name.
        gamepadAlias="FILTER_DROPDOWN"
        options={filterOptions}
        value={selectedFilterOption}
        onChange={handleFilterChange}
      />
      <Mount when={useIsDesktop()}>
        {!isNarrow && (
          <>
            <Grid.Column wideSize={1} narrowSize={0} />
            <div className={styles.filter}>
              <Button
                imgSrc={importWorldIcon}
                inputLegend={t('.importButton')}
                onClick={onImportTemplate}
              >
                {t('.importButton')}
              </Button>
            </div>
          </>
        )}
      </Mount>
    </div>
  )
}

/**
 * The options may be a plain array, as for the order, or a facet, as for the filter. The narration
 * below wraps them so that both can be read in the same way.
 */
interface FilterDropdownProps<Value> extends Pick<
  BaseDropdownProps<Value>,
  'options' | 'onChange' | 'gamepadAlias'
> {
  value: Facet<Value>
}

/** Has no label: it says what is chosen. */
function FilterDropdown<Value>({ options, value, ...props }: FilterDropdownProps<Value>) {
  const { t } = useLocalization('Dropdown')
  // Looks up the label of the chosen value and adds what kind of control this is. If no option has
  // that value the label is undefined, which the optional access lets through without throwing.
  const narration = useFacetMap(
    (options, value) =>
      joinNarration(
        options.find((option) => option.value === value)?.label,
        t('.narrationComponentType'),
      ),
    [t],
    [useFacetWrap(options), value],
  )
  return (
    <div className={styles.filter}>
      <BaseDropdown
        {...props}
        matchButtonHeight
        options={options}
        value={value}
        narrationText={narration}
      />
    </div>
  )
}
