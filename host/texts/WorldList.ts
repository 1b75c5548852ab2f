/**
 * Carries the same host line as the grid's texts under a key of its own, so a rewording has to be
 * made in both.
 */
export default {
  'hbui.WorldList.lanWorldOwner': 'Hosted by %1',
}
