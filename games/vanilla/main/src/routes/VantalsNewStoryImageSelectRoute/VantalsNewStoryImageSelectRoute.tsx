/*
 * Shows the player's screenshots in a grid, with a second mode in which they are marked and
 * deleted. The route creates a single deletion object and gives it to both the row of buttons and
 * the list, so the marks, their count and the mode agree. While the mode is on, the delete button
 * in the bar gives way to the row with cancel and delete, and the delete button there first opens
 * a modal. Without a connection, a message replaces the buttons and the list alike.
 */
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import {
  Button,
  EmptyStateMessage,
  GlassPane,
  Grid,
  GridList,
  InputLegend,
  NavigationBarLayout,
  Typography,
} from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap } from '@pallix/vessa'
import { useVantalsEmptyStateImageClass } from '../../components/messageArt'
import { StoriesNoInternetMessage } from '../../components/StoriesMessages'
import noScreenshots from '../../images/gallery/no-screenshots.png'
import { useIsOnline } from '../../hooks'
import { ScreenshotContainer } from './ScreenshotContainer'
import { useDeletion, type Deletion } from './useDeletion'
import { useScreenshots, type ScreenshotItem } from './useScreenshots'
import { VantalsStoryDeleteScreenshotModal } from './VantalsStoryDeleteScreenshotModal'
import styles from './VantalsNewStoryImageSelectRoute.module.css'

/**
 * Links the cancel button to the focus change that begins a deletion. Both have to use this value,
 * or the focus would be sent to nothing.
 */
const CANCEL = 'cancel-deletion'

/** Where the player chooses the picture of a new story, or makes room for other pictures. */
export function VantalsNewStoryImageSelectRoute() {
  const { t } = useLocalization('VantalsNewStoryImageSelectRoute')
  const { goBack } = useRouterAPI()
  const isOnline = useIsOnline()
  const setFocusedId = useSetFocusedId()
  // Called here, above the Mounts, because the bar, the buttons and the list all need the same
  // object. A call in each of them would not give one shared set of marks by itself.
  const deletion = useDeletion()
  const beginDeletion = () => {
    // The mode is turned on first, since the cancel button is mounted only while isOn is true and
    // the focus is meant for it.
    deletion.begin()
    // The button goes, and the next press would be for the one beside it, which leaves the screen.
    setFocusedId(CANCEL)
  }
  // The connection is asked about twice, in the bar and in the grid, so that offline neither the
  // delete button nor the list can be reached. The back button stands outside these conditions and
  // works either way.
  return (
    <GlassPane>
      <NavigationBarLayout
        onBackButton={goBack}
        center={<Typography type="header5A">{t('.selectScreenshot')}</Typography>}
        right={
          <Mount when={isOnline}>
            <Mount when={deletion.isOn} condition={false}>
              <NavigationBarLayout.DeleteButton onClick={beginDeletion} />
            </Mount>
          </Mount>
        }
        gamepadAlias="vantals-new-story-image-select"
        delegateFocusFromMemory
      >
        <Grid>
          <Mount when={isOnline} condition={false}>
            <Spacing size={1} />
            <Grid.Row>
              <Grid.Column wideSize={12} narrowSize={8}>
                <StoriesNoInternetMessage />
              </Grid.Column>
            </Grid.Row>
          </Mount>
          <Mount when={isOnline}>
            <Mount when={deletion.isOn}>
              <DeletionButtons {...deletion} />
            </Mount>
            <Grid.Row fullHeight>
              <Grid.Column wideSize={12} narrowSize={8}>
                <Screenshots deletion={deletion} />
              </Grid.Column>
            </Grid.Row>
          </Mount>
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/** What can be done with the marked screenshots. */
function DeletionButtons({ count, end, deleteMarked }: Deletion) {
  const { t } = useLocalization('VantalsNewStoryImageSelectRoute')
  // The modal's visibility belongs to this row, so the modal goes with the row when the mode ends
  // or the connection is lost.
  const { isVisible, show, hide } = VantalsStoryDeleteScreenshotModal.useModal()
  // Only exactly 1 takes the single text. With nothing marked the label is the plural one with
  // '0', and the button is disabled at the same count. Three marks give the plural with '3'.
  const label = useFacetMap(
    (count) =>
      count === 1
        ? t('.deleteScreenshotsLabel.single', ['1'])
        : t('.deleteScreenshotsLabel.plural', [String(count)]),
    [t],
    [count],
  )
  // The destructive button only shows the modal; deleteMarked runs from the modal's own button.
  // Cancel calls end at once, without asking. The modal gets the count as a facet, so its wording
  // follows the marks.
  return (
    <Grid.Row>
      <Grid.Column wideSize={2} narrowSize={1} />
      <Grid.Column wideSize={8} narrowSize={6}>
        <Spacing size={2} />
        <div className={styles.buttons}>
          <Button horizontal gamepadAlias={CANCEL} inputLegend={t('.cancel')} onClick={end}>
            {t('.cancel')}
          </Button>
          <Spacing size={4} />
          <Button
            horizontal
            variant="destructive"
            inputLegend={t('.select')}
            disabled={useFacetMap((count) => count === 0, [], [count])}
            onClick={show}
          >
            {label}
          </Button>
        </div>
        <Spacing size={2} />
      </Grid.Column>
      <Mount when={isVisible}>
        <VantalsStoryDeleteScreenshotModal.Component
          numberOfScreenshots={count}
          onClose={hide}
          onDelete={deleteMarked}
        />
      </Mount>
    </Grid.Row>
  )
}

/**
 * The list and the meaning of a press both come from useScreenshots, which is given the deletion.
 * The same press handler therefore goes to each card in either mode, and the cards need not know
 * which mode is on.
 */
function Screenshots({ deletion }: { deletion: Deletion }) {
  const { t } = useLocalization('VantalsNewStoryImageSelectRoute')
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const { screenshots, press } = useScreenshots(deletion)
  // Columns and gaps follow the window: 2 columns with smaller gaps when it is narrow, otherwise
  // 3. The list hands each card facets for its item, index and length, which the card uses for its
  // narration. The empty message belongs to the list and shows in place of the cards.
  return (
    <NarrationContext text={joinNarration(t('.selectAScreenshot'), t('.group'))}>
      <GridList
        data={screenshots}
        keyOf={screenshotKey}
        columns={isNarrow ? 2 : 3}
        firstRowSeparatorVertical={<Spacing size={1} />}
        itemSeparatorHorizontal={<Spacing size={isNarrow ? 1 : 3} />}
        itemSeparatorVertical={<Spacing size={isNarrow ? 2 : 4} />}
        renderItem={({ itemFacet, indexFacet, listLengthFacet }) => (
          <ScreenshotContainer
            screenshot={itemFacet}
            index={indexFacet}
            total={listLengthFacet}
            onScreenshotClicked={press}
          />
        )}
        emptyMessage={
          <EmptyStateMessage
            title={t('.noScreenshotsMessageTitle')}
            text={t('.noScreenshotsMessageBody')}
            imgSrc={noScreenshots}
            imgClass={useVantalsEmptyStateImageClass()}
          />
        }
        footer={<InputLegend.Space extraSpace={<Spacing size={1} />} />}
      />
    </NarrationContext>
  )
}

/** A press marks what it was meant for, also when files have come or gone. */
const screenshotKey = ({ localScreenshot }: ScreenshotItem) => localScreenshot.filePath
