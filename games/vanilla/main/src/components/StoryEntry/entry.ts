import type { StoryComment, VantalStory } from '@vanilla/engine'

/** What a post and a comment have in common. Only a comment has a parent: its post. */
export type Entry = Pick<StoryComment, keyof StoryComment & keyof VantalStory> &
  Partial<Pick<StoryComment, 'parentId'>>
