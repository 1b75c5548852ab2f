/**
 * Names the tabs of the stories and the route parameters that choose one; the values appear in
 * paths, as in /vantals-stories/timeline/7.
 */
export enum VantalsStoriesTabs {
  Feed = 'feed',
  Members = 'members',
  Timeline = 'timeline',
}

export interface StoriesParams {
  tab?: string
  vantalId?: string
}
