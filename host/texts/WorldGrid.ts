/**
 * Holds the line that names the host of a LAN world, with the name put in for %1.
 */
export default {
  'hbui.WorldGrid.lanWorldOwner': 'Hosted by %1',
}
