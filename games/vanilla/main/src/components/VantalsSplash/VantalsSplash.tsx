import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import {
  SemanticTokensProvider,
  useSemanticColors,
  useSemanticVariants,
} from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetWrap, usePropMap, With, type FacetProp } from '@pallix/vessa'
import { vanillaCollection, vantalsCollection } from '@vanilla/tokens'
import { clsx } from 'clsx'
import splashImage from '../../images/vantals/VantalsSplashImage.png'
import titleImage from '../../images/vantals/VantalsTitleImage.png'
import styles from './VantalsSplash.module.css'

export interface VantalsSplashButton {
  text: FacetProp<string>
  onClick: () => void
  /** Whose colours it has; those of the game unless they are the service's. */
  tokenCollection?: 'vantals' | 'vanilla'
  gamepadAlias?: string
}

export interface VantalsSplashProps {
  title: FacetProp<string>
  text: FacetProp<string>
  /** Puts the name of the service above the title, as a picture. */
  showVantalsTitleImage?: boolean
  /** Without it there is nothing to press. */
  buttonProps?: VantalsSplashButton
}

/** In rem. So narrow, the card has room for its words only. */
const NARROW_WIDTH = 70

/** The hosted-server service in a nutshell. */
export function VantalsSplash({
  title,
  text,
  showVantalsTitleImage = false,
  buttonProps,
}: VantalsSplashProps) {
  const { t } = useLocalization('Splash')
  const { neutral, informative } = useSemanticColors()
  const narration = usePropMap(
    (title, text) => [title, t('.role'), text].join(NARRATION_SEPARATOR),
    [t],
    [title, text],
  )
  return (
    <div className={clsx(styles.card, informative.background.base, neutral.border.base)}>
      <div className={styles.text}>
        {showVantalsTitleImage && (
          <>
            <Image className={styles.titleImage} src={titleImage} imageRendering="pixelated" />
            <Spacing size={4} />
          </>
        )}
        <SemanticTokensProvider collection={vantalsCollection}>
          <SplashTitle>{title}</SplashTitle>
        </SemanticTokensProvider>
        <Spacing size={2} />
        <Typography type="captionLong" role="informative">
          {text}
        </Typography>
        {buttonProps && (
          <>
            <Spacing size={4} />
            <SplashButton {...buttonProps} narration={narration} />
          </>
        )}
      </div>
      <Mount when={useIsWindowNarrowFacet(NARROW_WIDTH)} condition={false}>
        <div className={styles.picture}>
          <Image src={splashImage} aspectRatio={AspectRatio['16:9']} />
        </div>
      </Mount>
    </div>
  )
}

/** A component of its own, so that its colours are those of the service. */
function SplashTitle({ children }: { children: FacetProp<string> }) {
  return (
    <Typography type="header4A" role="PDPPlus" variant={useSemanticVariants().stronger}>
      {children}
    </Typography>
  )
}

interface SplashButtonProps extends VantalsSplashButton {
  narration: FacetProp<string>
}

/** It comes with its text: a button that is focused without one would never be read aloud. */
const SplashButton = ({ text, ...props }: SplashButtonProps) => (
  <With data={useFacetWrap(text)}>{(text) => <LabelledButton {...props} text={text} />}</With>
)

function LabelledButton({
  text,
  onClick,
  tokenCollection,
  gamepadAlias,
  narration,
}: SplashButtonProps) {
  const { t } = useLocalization('Splash')
  return (
    <SemanticTokensProvider
      collection={tokenCollection === 'vantals' ? vantalsCollection : vanillaCollection}
    >
      <Button
        variant="primary"
        onClick={onClick}
        gamepadAlias={gamepadAlias}
        inputLegend={t('.select')}
        narrationPrefix={text}
        narrationSuffix={narration}
      >
        {text}
      </Button>
    </SemanticTokensProvider>
  )
}
