import autumn from '../../../images/profile/screenshots/autumn.png'
import camp from '../../../images/profile/screenshots/camp.png'
import cave from '../../../images/profile/screenshots/cave.png'
import desert from '../../../images/profile/screenshots/desert.png'
import harbour from '../../../images/profile/screenshots/harbour.png'
import snow from '../../../images/profile/screenshots/snow.png'
import swamp from '../../../images/profile/screenshots/swamp.png'
import village from '../../../images/profile/screenshots/village.png'

/** The order counts: players know each other by these pictures. */
const screenshots = [village, desert, snow, cave, autumn, harbour, camp, swamp]

/** The same one for the same player, always. */
export function getScreenshot(playerId: string): string {
  let sum = 0
  for (let i = 0; i < playerId.length; i++) sum += playerId.charCodeAt(i)
  return screenshots[sum % screenshots.length]
}
