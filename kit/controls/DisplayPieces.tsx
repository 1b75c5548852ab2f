/*
 * Puts three groups of display components side by side in a scrolling grid: small marks with a
 * flame that can be put out, figures with a spinner, and windows. Each group is a component of its
 * own and keeps what state it needs, so nothing passes between them. The flame is driven by a
 * facet and the spinner by React state.
 */
import {
  Badge,
  Button,
  DescriptionList,
  Divider,
  Grid,
  PanelButton,
  PlayerAvatar,
  SectionHeader,
  Spritesheet,
  Summary,
  Tag,
  Typography,
  Window,
} from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { IconClock, IconHeartWhite, IconPlayerOnline } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import type { Role } from '@pallix/semantic-tokens'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { useState, type ComponentType } from 'react'
import { Ground } from '../Ground'
import styles from './controls.module.css'
import flame from './images/flame.png'
import scene from './images/scene.png'

/**
 * Each entry is both the colour role of a tag and the text on it. The satisfies check rejects a
 * name that is not a Role but still keeps the literal types.
 */
const tints = ['successTint', 'noticeTint', 'destructiveTint', 'informativeTint'] satisfies Role[]

/** The small pieces that only show something. */
export default function DisplayPieces() {
  // The three wide sizes of 4 add up to 12, while each column asks for 8 in a narrow layout.
  return (
    <Ground>
      <ScrollView>
        <Grid nonFullScreen>
          <Grid.Row>
            <Grid.Column wideSize={4} narrowSize={8}>
              <Marks />
            </Grid.Column>
            <Grid.Column wideSize={4} narrowSize={8}>
              <Figures />
            </Grid.Column>
            <Grid.Column wideSize={4} narrowSize={8}>
              <Windows />
            </Grid.Column>
          </Grid.Row>
        </Grid>
      </ScrollView>
    </Ground>
  )
}

/**
 * The badges cover no content, a small number, a large one, and the same large one with an
 * overflow count of zero.
 */
function Marks() {
  // One facet feeds both the spritesheet and the panel's description, so picture and text can't
  // disagree. The buttons set a fixed value instead of toggling: pressing "Put out" twice leaves
  // it true, and the text stays "It is out."
  const [isOff, setIsOff] = useFacetState(false)
  return (
    <>
      <fast-div className={styles.wrapping}>
        <Badge />
        <Badge>{7}</Badge>
        <Badge>{120}</Badge>
        <Badge overflowCount={0}>{120}</Badge>
        {tints.map((role) => (
          <Tag key={role} role={role}>
            {role}
          </Tag>
        ))}
        <PlayerAvatar src={scene} variant="small" status="offline" />
        <PlayerAvatar src={scene} />
        <PlayerAvatar src={scene} variant="large" grayscaleAvatar />
        <Spritesheet
          src={flame}
          frames={4}
          width={12}
          height={2.4}
          disabled={isOff}
          imageRendering="pixelated"
        />
      </fast-div>
      <SectionHeader title="Campfire" description="Put it out, and light it again." />
      <Divider role="neutral" />
      <PanelButton
        title="The flame"
        description={useFacetMap((isOff) => (isOff ? 'It is out.' : 'It burns.'), [], [isOff])}
        buttons={
          <>
            <Button horizontal onClick={() => setIsOff(true)}>
              Put out
            </Button>
            <PanelButton.ButtonSpacing />
            <Button horizontal variant="primary" onClick={() => setIsOff(false)}>
              Light
            </Button>
          </>
        }
      />
      <Spacing size={4} />
    </>
  )
}

function Figures() {
  // React state and not a facet, because the spinner's hidden prop is computed here as a plain
  // negation. Each change renders again, which also gives the button a handler that sees the new
  // value.
  const [isLoading, setIsLoading] = useState(false)
  return (
    <>
      <Summary>
        <Summary.Data icon={<Place of={IconHeartWhite} />} label="Unlocked" value="12/40" />
        <Summary.Divider />
        <Summary.Data icon={<Place of={IconClock} />} label="Hours played" value="128" />
        <Summary.Divider />
        <Summary.Data icon={<Place of={IconPlayerOnline} />} label="Friends" value="7" />
        <Summary.SummarySpinner hidden={!isLoading} />
      </Summary>
      <Spacing size={4} />
      <Button onClick={() => setIsLoading(!isLoading)}>Load or stop</Button>
      <Spacing size={4} />
      <DescriptionList>
        <DescriptionList.Pair label="Reward" value="A cape" icon={<IconHeartWhite />} />
        <DescriptionList.Progress value={3} total={10} />
      </DescriptionList>
      <Spacing size={4} />
    </>
  )
}

/**
 * The prop is renamed to a capitalised Icon because JSX reads a lower-case tag as a built-in
 * element, not as a variable. The fixed width gives icons of different sizes the same room in the
 * summary.
 */
function Place({ of: Icon }: { of: ComponentType }) {
  return (
    <fast-div style={{ width: '4.8rem', alignItems: 'center' }}>
      <Icon />
    </fast-div>
  )
}

/**
 * The three windows differ in what they are given: a variant with a date, a title longer than its
 * header with no variant, and a loading one without any content.
 */
function Windows() {
  return (
    <>
      <Window variant="completed" title="First night" date={1_700_000_000}>
        <Typography type="body">You saw the sun again.</Typography>
      </Window>
      <Spacing size={4} />
      <Window title="A title that is too long for a header as narrow as this one">
        <Typography type="body">Not yet.</Typography>
      </Window>
      <Spacing size={4} />
      <Window title="Loading" loading />
    </>
  )
}
