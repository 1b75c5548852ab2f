/*
 * Renders the pieces of a story feed from fixed sample data, under a token collection of their
 * own. The left column has side posts and player rows, the right one feed entries with different
 * content, and a banner and messages follow below. Most samples are built once at module level and
 * wrapped in static facets; the helpers for players and events fill in what the samples have in
 * common. What changes is the like state, which each feed entry keeps for itself.
 */
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Grid } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, useFacetMap, useFacetState } from '@pallix/vessa'
import { VantalPlayerRoleEnum, type VantalPlayer } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import type { ReactNode } from 'react'
import {
  SideStoryPostContainer,
  SideStoryPostContainerType,
} from '../../games/vanilla/main/src/components/SideStoryPostContainer'
import {
  MaxMembersBanner,
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../games/vanilla/main/src/components/StoriesMessages'
import { VantalPlayerListItem } from '../../games/vanilla/main/src/components/VantalPlayerListItem'
import {
  VantalStoryFeed,
  VantalStoryFeedContent,
  VantalStoryFeedLargeEventContent,
  VantalStoryFeedMediumEventContent,
} from '../../games/vanilla/main/src/components/VantalStoryFeed'
import {
  getEventImage,
  placeholderVantalStoriesPlayer,
} from '../../games/vanilla/main/src/helper/vantalEventHelper'
import { Ground } from '../Ground'
import scene from './images/scene.png'

const { MEMBER, OPERATOR, OWNER, VISITOR } = VantalPlayerRoleEnum

/**
 * Three layers, the later winning: the placeholder supplies the base, the second layer the common
 * values, and the details the differences. Dan thus ends as VISITOR with hasOptedIn false, though
 * the second layer says MEMBER and true. The tag is also the zuid, which the player rows use as
 * React key, so tags must be unique.
 */
const player = (gamerTag: string, details: Partial<VantalPlayer> = {}): VantalPlayer => ({
  ...placeholderVantalStoriesPlayer,
  ...{ zuid: gamerTag, gamerTag, gamerIcon: scene, hasOptedIn: true, role: MEMBER },
  ...details,
})

/**
 * The string is split into its eight letters, which makes twelve players with the four above. The
 * arrow function passes on just the letter; Array.from also supplies an index, which would
 * otherwise land in the details.
 */
const players = [
  player('Ada', { role: OWNER, isOnline: true }),
  player('Ben', { role: OPERATOR }),
  player('Cleo', { isOnline: true }),
  player('Dan', { role: VISITOR, hasOptedIn: false }),
  ...Array.from('EFGHIJKL', (name) => player(name)),
]
/**
 * Relies on Ada being first in the array.
 */
const ada = createStaticFacet(players[0])
const everybody = createStaticFacet(players)
/**
 * Ada, Ben and Cleo, for an event with few players, between the full list and the empty one.
 */
const three = createStaticFacet(players.slice(0, 3))
const none = createStaticFacet<VantalPlayer[]>([])

/**
 * Three numbers for the event that has coordinates; the other medium events get the empty array
 * below instead.
 */
const place = createStaticFacet([10, 64, -20])
const nowhere = createStaticFacet<number[]>([])
const yes = createStaticFacet(true)
const no = createStaticFacet(false)
const text = createStaticFacet('The lighthouse has a lamp!\n\nYou can see it from the other side.')
const picture = createStaticFacet(scene)
const time = createStaticFacet('3 hours ago')

/**
 * One id feeds both the eventId and the image lookup, so the two cannot drift apart. The time
 * serves as shown and as narrated text. Players and viewed state are not part of the result and
 * are set where it is spread.
 */
const event = (id: string) => ({
  eventId: createStaticFacet(id),
  image: getEventImage(id),
  timePosted: time,
  timePostedNarration: time,
})

const { LARGE_EVENT, MEDIUM_EVENT, STORY } = SideStoryPostContainerType
/**
 * Spread into the three side posts, which then differ in image and container type; the sender is a
 * plain string, while time and content are facets.
 */
const sideStory = { sender: 'Ada', timestamp: time, content: text }

/** What the stories of a hosted server are made of. */
export default function Stories() {
  // Shared by the first feed entry, which adds a picture, and the last, which is shown as a
  // comment without one.
  const story = { author: ada, body: text, timePosted: time, timePostedNarration: time }
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <Ground>
        <ScrollView>
          <Grid nonFullScreen>
            <Grid.Row>
              <Grid.Column wideSize={4} narrowSize={3}>
                <SideStoryPostContainer
                  {...sideStory}
                  image={scene}
                  containerType={createStaticFacet(STORY)}
                />
                <Spacing size={4} />
                <SideStoryPostContainer
                  {...sideStory}
                  image={getEventImage('NewMember')}
                  containerType={createStaticFacet(MEDIUM_EVENT)}
                />
                <Spacing size={4} />
                <SideStoryPostContainer
                  {...sideStory}
                  image={getEventImage('FirstWraithDefeated')}
                  containerType={createStaticFacet(LARGE_EVENT)}
                />
                <Spacing size={4} />
                {players.slice(0, 4).map((player, index) => (
                  <VantalPlayerListItem
                    key={player.zuid}
                    vantalPlayer={createStaticFacet(player)}
                    index={index}
                    totalPlayers={3}
                  />
                ))}
                <VantalPlayerListItem vantalPlayer={ada} index={1} isSimpleLayout />
              </Grid.Column>
              <Grid.Column wideSize={8} narrowSize={5}>
                <Entry>
                  <VantalStoryFeedContent
                    {...story}
                    image={picture}
                    hasViewed={no}
                    gamepadIndex={0}
                  />
                </Entry>
                <Entry>
                  <VantalStoryFeedLargeEventContent
                    {...event('FirstGreatDragonDefeated')}
                    involvedPlayers={everybody}
                    hasViewed={no}
                  />
                </Entry>
                <Entry>
                  <VantalStoryFeedMediumEventContent
                    {...event('NewMember')}
                    involvedPlayers={everybody}
                    coordinates={nowhere}
                    hasViewed={no}
                  />
                </Entry>
                <Entry>
                  <VantalStoryFeedMediumEventContent
                    {...event('FirstDiamondFound')}
                    involvedPlayers={three}
                    coordinates={place}
                    hasViewed={yes}
                  />
                </Entry>
                <Entry>
                  <VantalStoryFeedMediumEventContent
                    {...event('VantalCreated')}
                    involvedPlayers={none}
                    coordinates={nowhere}
                    hasViewed={yes}
                  />
                </Entry>
                <Entry isComment>
                  <VantalStoryFeedContent
                    {...story}
                    hasViewed={yes}
                    gamepadIndex={0}
                    commentPostType
                  />
                </Entry>
              </Grid.Column>
            </Grid.Row>
          </Grid>
          <Spacing size={4} />
          <MaxMembersBanner />
          <Spacing size={4} />
          <StoriesNoInternetMessage />
          <StoriesUnknownErrorMessage pageName="Members" onClick={() => {}} />
        </ScrollView>
      </Ground>
    </SemanticTokensProvider>
  )
}

interface EntryProps {
  children: ReactNode
  isComment?: boolean
}

/**
 * Gives its children the same feed frame, whatever they are. A comment passes undefined for its
 * total of comments, the others a fixed text.
 */
function Entry({ children, isComment = false }: EntryProps) {
  // Starts unliked, which hides the like count, since hideLikes is the inverse of this value; the
  // first toggle gives true and shows it, the second gives false and hides it again.
  const [hasLiked, setHasLiked] = useFacetState(false)
  return (
    <>
      <VantalStoryFeed
        index={0}
        name="Mira"
        content={children}
        totalComments={isComment ? undefined : '2 comments'}
        totalLikes={createStaticFacet('1 like')}
        hasLiked={hasLiked}
        hideLikes={useFacetMap((hasLiked) => !hasLiked, [], [hasLiked])}
        likedNarration="Like"
        toggleLikeCallback={() => setHasLiked((hasLiked) => hasLiked !== true)}
        openOptionsCallback={() => {}}
      />
      <Spacing size={4} />
    </>
  )
}
