/*
 * Lets the player pick a touch control scheme, shows a clip and a text for it, and stores the
 * answer before going on. One hook holds the choice as a facet, which the radio buttons, the
 * demonstration, the info text and the narration all follow. Choosing changes only this screen;
 * the game's options are written when the select button is pressed, and startWorld runs after
 * that. Going back writes no scheme but ends the pending world creation.
 */
import { useRef } from 'react'
import { useLocalization } from '@pallix/localization'
import { Narration, NARRATION_SEPARATOR } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors } from '@pallix/semantic-tokens'
import {
  Button,
  GlassPane,
  Grid,
  InputLegend,
  NavigationBarLayout,
  RadioGroup,
  Typography,
} from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { createNewWorldFacet, optionsFacet, TouchControlSchemeEnum } from '@vanilla/engine'
import { clsx } from 'clsx'
import { Demonstration, type DemonstrationHandle } from './Demonstration'
import { choices, schemes } from './schemes'
import styles from './TouchControlSelection.module.css'

/**
 * The layout's delegateByAlias and the select button's gamepadAlias must both carry this value, or
 * the layout would point at a button that does not exist.
 */
const SELECT_ALIAS = 'touch-control-selection-select'

export interface TouchControlSelectionProps {
  /** Goes on with what the question held up, once the answer is stored. */
  startWorld: () => void
}

/** Asks how the player wants to hold and steer, before a world opens on a touch screen. */
export function TouchControlSelection({ startWorld }: TouchControlSelectionProps) {
  const { t } = useLocalization('TouchControlSelectionRoute')
  const { background, border, text } = useSemanticColors('neutral80')
  const demonstration = useRef<DemonstrationHandle>(null)
  // The ref is still empty when the hook gets it. That works because the hook reads current only
  // when a scheme is chosen, not while rendering.
  const { selected, choose, store } = useSchemeChoice(demonstration)
  const back = useBack()
  const info = useFacetMap((scheme) => t(schemes[scheme].info), [t], [selected])
  // Header, title, label and the word for "selected" each get a full stop and a space, and the
  // info text follows as it is. The text is derived from the selected scheme, so it changes with
  // each choice.
  const introduction = useFacetMap(
    (scheme) =>
      [
        ...[t('.header'), t('.title'), t(schemes[scheme].label), t('.selected')].map(
          (part) => `${part}. `,
        ),
        t(schemes[scheme].info),
      ].join(NARRATION_SEPARATOR),
    [t],
    [selected],
  )
  // The order matters: startWorld may leave this screen or create the world, so the scheme has to
  // be in the options before it runs. If store gives nothing truthy, the press has no effect and
  // the player stays here.
  const select = () => {
    if (!store()) return
    console.log('START WORLD....')
    startWorld()
  }

  return (
    <GlassPane>
      <Narration text={introduction} />
      <NavigationBarLayout
        onBackButton={back}
        center={<Typography type="header5A">{t('.header')}</Typography>}
        gamepadAlias="touch-control-selection"
        delegateByAlias={SELECT_ALIAS}
      >
        <Grid>
          <Grid.Row fullHeight>
            <Grid.Column wideSize={8} narrowSize={4}>
              <ScrollView emptyFocusableNarrationText={info}>
                <Spacing size={4} />
                <div className={clsx(styles.box, border.base)}>
                  <Demonstration ref={demonstration} selected={selected} />
                  <div className={clsx(styles.info, background.base, border.base, text.base)}>
                    <Typography type="body">{info}</Typography>
                  </div>
                </div>
              </ScrollView>
            </Grid.Column>
            <Grid.Column wideSize={4} narrowSize={4}>
              <ScrollView>
                <Spacing size={4} />
                <div className={clsx(styles.box, border.base)}>
                  <Choices selected={selected} onChoose={choose} />
                </div>
                <Spacing size={4} />
                <Button
                  variant="hero"
                  linebreak
                  gamepadIndex={1}
                  gamepadAlias={SELECT_ALIAS}
                  autofocus
                  onClick={select}
                  inputLegend={t('.select')}
                  narrationSuffix={useFacetMap(
                    (scheme) => t(schemes[scheme].label),
                    [t],
                    [selected],
                  )}
                >
                  {t('.select')}
                </Button>
                <InputLegend.Space />
              </ScrollView>
            </Grid.Column>
          </Grid.Row>
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/**
 * Takes the choice as a facet and reports a new one through onChoose; it keeps no state of its
 * own, so the marked option follows the facet even when the stored scheme sets it.
 */
interface ChoicesProps {
  selected: Facet<TouchControlSchemeEnum>
  onChoose: (scheme: TouchControlSchemeEnum) => void
}

/** The one part that is drawn again with each choice. */
function Choices({ selected, onChoose }: ChoicesProps) {
  const { t } = useLocalization('TouchControlSelectionRoute')
  return (
    <RadioGroup
      title={t('.title')}
      value={useFacetUnwrap(selected)}
      onChange={(scheme) => onChoose(scheme as TouchControlSchemeEnum)}
      options={choices.map((scheme) => ({
        value: scheme,
        label: t(schemes[scheme].label),
        description: t(schemes[scheme].info),
        omitDescription: true,
        readDescription: true,
      }))}
    />
  )
}

/** The choice on this screen, which begins with the stored one. */
function useSchemeChoice(demonstration: { current: DemonstrationHandle | null }) {
  const options = useSharedFacet(optionsFacet)
  // CLASSIC is only the starting value, so that there is a valid scheme to show until the stored
  // one has been read by the effect below.
  const [selected, setSelected] = useFacetState(TouchControlSchemeEnum.CLASSIC)
  const choose = useFacetCallback(
    ({ playVideoInTouchControlSelectionScreen }) =>
      (scheme: TouchControlSchemeEnum) => {
        // The option for playing clips decides only about the clip: with it off, the selection,
        // texts and narration still change. The optional call covers a choice made while the
        // demonstration is not mounted.
        if (playVideoInTouchControlSelectionScreen) demonstration.current?.play(scheme)
        setSelected(scheme)
      },
    [demonstration, setSelected],
    [options],
  )
  // Only the stored scheme itself counts: another option's change must not undo the player's choice.
  const stored = useFacetMap(({ touchControlScheme }) => touchControlScheme, [], [options])
  // Going through choose rather than setSelected makes the stored scheme's clip play as well. The
  // effect also runs again when choose itself changes, since that is among its dependencies.
  useFacetEffect(
    (scheme) => {
      // The texts are looked up as schemes[scheme], so a number without an entry would throw
      // there. Such a stored value is passed over and the current selection stays.
      if (scheme in schemes) choose(scheme)
    },
    [choose],
    [stored],
  )
  /** Tells whether it could. */
  const store = useFacetCallback(
    (options, scheme) => () => {
      // Both writes go to the game's options object. The first makes the stored scheme equal to
      // the selected one, so the effect above, if it runs for it, chooses the same scheme again.
      // The second turns off the flag for showing this screen.
      options.touchControlScheme = scheme
      options.showTouchControlSelectionScreen = false
      return true
    },
    [],
    [options, selected],
    false,
  )
  return { selected, choose, store }
}

/** Whoever turns back gives up creating a world, too. */
function useBack() {
  const { goBack } = useRouterAPI()
  return useFacetCallback(
    (creation) => () => {
      // The flag is cleared before leaving. The route that creates worlds reads it to tell a
      // waiting creation from a mere question, so a flag left on would make a later answer create
      // a world.
      creation.inWorldCreation = false
      goBack()
    },
    [goBack],
    [useSharedFacet(createNewWorldFacet)],
  )
}
