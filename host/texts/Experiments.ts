/**
 * Describes the experiments that a player can switch on for a world. Each one has a title and a
 * description under the same middle part of the key, so a new experiment needs both. These keys
 * start with "experiments." and not with "hbui.".
 */
export default {
  'experiments.windmills.title': 'Windmills',
  'experiments.windmills.description':
    'Sails that turn in the wind and drive what stands below them.',
  'experiments.deepSea.title': 'Deep Sea',
  'experiments.deepSea.description': 'Trenches, and what lives in them.',
  'experiments.customBiomes.title': 'Custom Biomes',
  'experiments.customBiomes.description': 'Lets behaviour packs change how landscapes are made.',
  'experiments.upcomingFeatures.title': 'Upcoming Creator Features',
  'experiments.upcomingFeatures.description':
    'Parts of the next version, for packs that want to be ready for it.',
  'experiments.newLighting.title': 'New Lighting',
  'experiments.newLighting.description': 'Not ready for anybody yet.',
}
