import { DifficultyRoute } from './DifficultyRoute'
import { ModeRoute } from './ModeRoute'
import { TouchControlSelection } from './TouchControlSelection'

/** A new world from one or two choices: the screens on the way to it. */
export const QuickWorldCreationRoute = {
  Mode: ModeRoute,
  Difficulty: DifficultyRoute,
  TouchControlSelection,
}
