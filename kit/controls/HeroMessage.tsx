/*
 * Fills a glass pane with a hero message: picture and press counter text on the left, long text on
 * the right, and two buttons. The buttons only write to the pressed facet, which the caption under
 * the picture shows. Going back is the one action that leaves this component, through the router.
 */
import { GlassPane, HeroMessage, Typography } from '@pallix/ui'
import { useRouterAPI } from '@pallix/router'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import scene from './images/scene.png'

/**
 * Repeated six times on the right, each time followed by spacing, to make content taller than its
 * panel.
 */
const paragraph =
  'A hosted world stays open while you are away. Everybody whom you have invited can go in at any time, build on, and find it as they left it.'

/** A whole screen, with a text that is longer than its panel. */
export default function HeroMessages() {
  const { goBack } = useRouterAPI()
  // Holds a short word for each button and not its label: "Open a world" gives "Pressed: open" and
  // "Ask me later" gives "Pressed: later".
  const [pressed, setPressed] = useFacetState('nothing')
  return (
    <GlassPane>
      <HeroMessage
        title="A world that never closes"
        narrationSuffix="Introduction"
        leftContent={
          <>
            <Image src={scene} imageRendering="pixelated" aspectRatio={AspectRatio['16:9']} />
            <Spacing size={4} />
            <Typography type="captionShort" align="center">
              {useFacetMap((name) => `Pressed: ${name}`, [], [pressed])}
            </Typography>
          </>
        }
        rightContent={
          <HeroMessage.Content>
            {Array.from({ length: 6 }, (_, index) => (
              <fast-div key={index}>
                <Typography type="captionLong">{paragraph}</Typography>
                <Spacing size={4} />
              </fast-div>
            ))}
          </HeroMessage.Content>
        }
        buttons={[
          { children: 'Open a world', variant: 'primary', onClick: () => setPressed('open') },
          { children: 'Ask me later', onClick: () => setPressed('later') },
        ]}
        shouldEnumerateButtons
        onGoBack={goBack}
      />
    </GlassPane>
  )
}
