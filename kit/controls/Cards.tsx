/*
 * Shows the same worlds twice, first as simple cards with one action and then as detailed cards
 * with a main and an additional action. Every handler writes to one shared facet, and the text on
 * top is derived from it. A plain card reports the bare name, while the detailed ones put "play"
 * or "edit" before it, so the text tells which of the actions ran.
 */
import { Card, DetailedCard, Grid, Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { IconEdit } from '@pallix/ui-icons'
import { Image, Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import scene from './images/scene.png'

/**
 * The order matters to the second row of cards: index 1, Redrock, has its play action disabled,
 * and index 2, the long name, has its edit action hidden. The names are also the React keys within
 * a row, so they have to differ from each other.
 */
const worlds = ['Mossy Vale', 'Redrock', 'A world with a name that runs over two lines']

/** Tiles with a picture; what was pressed last stands above them. */
export default function Cards() {
  // This is a facet and not a string, so the text has to go through useFacetMap, which hands over
  // the current name. Editing the first world gives "Pressed: edit Mossy Vale".
  const [pressed, setPressed] = useFacetState('nothing')
  return (
    <Ground>
      <ScrollView>
        <Grid nonFullScreen>
          <Typography type="body">
            {useFacetMap((name) => `Pressed: ${name}`, [], [pressed])}
          </Typography>
          <Spacing size={3} />
          <Grid.Row>
            {worlds.map((name) => (
              <Grid.Column key={name} wideSize={4} narrowSize={4}>
                <Card onClick={() => setPressed(name)} inputLegend="Open" narrationSuffix="a seed">
                  <Picture />
                  <Card.Information narrationText={name}>
                    <Typography type="body">{name}</Typography>
                  </Card.Information>
                </Card>
                <Spacing size={4} />
              </Grid.Column>
            ))}
          </Grid.Row>
          <Grid.Row>
            {worlds.map((name, index) => (
              <Grid.Column key={name} wideSize={4} narrowSize={4}>
                <DetailedCard>
                  <DetailedCard.Action
                    onClick={() => setPressed(`play ${name}`)}
                    inputLegend="Play"
                    narrationText={name}
                    disabled={index === 1}
                  >
                    <Picture />
                    <DetailedCard.Information>
                      <Typography type="body">{name}</Typography>
                    </DetailedCard.Information>
                  </DetailedCard.Action>
                  <DetailedCard.AdditionalAction
                    onClick={() => setPressed(`edit ${name}`)}
                    narrationText={`Edit ${name}`}
                    hidden={index === 2}
                  >
                    <fast-div
                      style={{ flexDirection: 'row', justifyContent: 'center', height: '4.8rem' }}
                    >
                      <fast-div style={{ justifyContent: 'center' }}>
                        <IconEdit />
                      </fast-div>
                      <Spacing size={2} />
                      <Typography type="body" verticalAlign="center">
                        Edit
                      </Typography>
                    </fast-div>
                  </DetailedCard.AdditionalAction>
                </DetailedCard>
                <Spacing size={4} />
              </Grid.Column>
            ))}
          </Grid.Row>
        </Grid>
      </ScrollView>
    </Ground>
  )
}

/**
 * Shared by both kinds of card, so that their pictures keep one shape. It may stand below Cards
 * although it is a const, because Cards reads it only when it renders, after the whole module has
 * run.
 */
const Picture = () => (
  <Image src={scene} aspectRatio={{ width: 16, height: 9 }} imageRendering="pixelated" />
)
