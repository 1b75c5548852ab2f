/**
 * Supplies the sentences for server events in the feed, plus the pieces for joining player names.
 * Filled one after another, the list pieces can build 'Ann, Ben' and then 'Ann, Ben and Cid', or
 * 'Ann, Ben and 4 more' when names are left out. Some events have a 'grouped' sentence for several
 * players, often with the names at its end to avoid 'has' or 'have'; the grouped dragon and wraith
 * texts take no names. Others, such as CookEverything, have no grouped key, so a lookup can't
 * assume one. The event name is part of the key and must match exactly.
 */
export default {
  'hbui.VantalsStories.feedEvent.title': 'News from the server',
  'hbui.VantalsStories.feedEvent.invalid': 'Something has happened here.',
  'hbui.VantalsStories.feedEvent.coordinatePrefix': 'At',
  'hbui.VantalsStories.feedEvent.narration.textblock': 'Text',
  'hbui.VantalsStories.feedEvent.playersInvolved': 'Players',

  'hbui.VantalsStories.feedEvent.eventText.list': '%1, %2',
  'hbui.VantalsStories.feedEvent.eventText.list.twoMembers': '%1 and %2',
  'hbui.VantalsStories.feedEvent.eventText.list.end': '%1 and %2',
  'hbui.VantalsStories.feedEvent.eventText.list.overflow.single': '%1 and one more',
  'hbui.VantalsStories.feedEvent.eventText.list.overflow.multi': '%1 and %2 more',

  'hbui.VantalsStories.feedEvent.large.FirstGreatDragonDefeated': 'The great dragon has fallen!',
  'hbui.VantalsStories.feedEvent.large.FirstWraithDefeated': 'The wraith is no more!',

  'hbui.VantalsStories.feedEvent.medium.250HostileMobs': '%1 has defeated 250 monsters.',
  'hbui.VantalsStories.feedEvent.medium.250HostileMobs.grouped':
    '250 monsters each have been defeated by %1.',
  'hbui.VantalsStories.feedEvent.medium.AllMobNameEasterEggs':
    '%1 has given creatures all the names that do something.',
  'hbui.VantalsStories.feedEvent.medium.AllMobNameEasterEggs.grouped':
    'All the names that do something to a creature are known to %1.',
  'hbui.VantalsStories.feedEvent.medium.CookEverything': '%1 has cooked every dish there is.',
  'hbui.VantalsStories.feedEvent.medium.DefeatGreatdragon': '%1 has defeated a great dragon.',
  'hbui.VantalsStories.feedEvent.medium.DefeatGreatdragon.grouped':
    'Together you have defeated a great dragon.',
  'hbui.VantalsStories.feedEvent.medium.DefeatWraith': '%1 has defeated a wraith.',
  'hbui.VantalsStories.feedEvent.medium.DefeatWraith.grouped':
    'Together you have defeated a wraith.',
  'hbui.VantalsStories.feedEvent.medium.DiamondEverything':
    '%1 has every tool and all armour made of diamond.',
  'hbui.VantalsStories.feedEvent.medium.DiamondEverything.grouped':
    'Every tool and all armour made of diamond: that is what they have, %1.',
  'hbui.VantalsStories.feedEvent.medium.FirstAbandonedMineshaftFound':
    '%1 was the first to find an abandoned mine.',
  'hbui.VantalsStories.feedEvent.medium.FirstAncientCityFound':
    '%1 was the first to find an ancient city.',
  'hbui.VantalsStories.feedEvent.medium.FirstBadlandsFound': '%1 was the first in the badlands.',
  'hbui.VantalsStories.feedEvent.medium.FirstConduit': '%1 was the first to wake a conduit.',
  'hbui.VantalsStories.feedEvent.medium.FirstDiamondFound': '%1 has found the first diamond!',
  'hbui.VantalsStories.feedEvent.medium.FirstEnchantment': '%1 was the first to enchant something.',
  'hbui.VantalsStories.feedEvent.medium.FirstEnchantment.grouped':
    'The first enchantments were made by %1.',
  'hbui.VantalsStories.feedEvent.medium.FirstEndPortal':
    '%1 has opened the way to the end of the world.',
  'hbui.VantalsStories.feedEvent.medium.FirstFullyExploredMap':
    '%1 has filled in the first whole map.',
  'hbui.VantalsStories.feedEvent.medium.FirstMushroomFieldFound':
    '%1 was the first among the giant mushrooms.',
  'hbui.VantalsStories.feedEvent.medium.FirstUnderworldFortressFound':
    '%1 was the first to find a fortress of the underworld.',
  'hbui.VantalsStories.feedEvent.medium.FirstDarksteel': '%1 has made the first darksteel.',
  'hbui.VantalsStories.feedEvent.medium.FirstDarksteel.grouped':
    'The first darksteel was made by %1.',
  'hbui.VantalsStories.feedEvent.medium.FirstUnderworldPortalLit':
    '%1 has lit the first gate to the underworld.',
  'hbui.VantalsStories.feedEvent.medium.FirstPeakMountainFound':
    '%1 was the first on the highest peaks.',
  'hbui.VantalsStories.feedEvent.medium.FirstPillagerOutpostFound':
    '%1 was the first to see an outpost of the pillagers.',
  'hbui.VantalsStories.feedEvent.medium.FirstPoweredBeacon': '%1 has lit the first beacon.',
  'hbui.VantalsStories.feedEvent.medium.FirstWoodlandMansionFound':
    '%1 was the first to find a mansion in the woods.',
  'hbui.VantalsStories.feedEvent.medium.NamedMob': '%1 has given a creature its first name.',
  'hbui.VantalsStories.feedEvent.medium.NamedMobDies':
    'A creature that had a name has died. %1 was with it.',
  'hbui.VantalsStories.feedEvent.medium.NewMember': '%1 has joined the server. Say hello!',
  'hbui.VantalsStories.feedEvent.medium.NewMember.grouped': 'New on the server: %1.',
  'hbui.VantalsStories.feedEvent.medium.PillagerCaptainDefeated':
    '%1 has defeated a captain of the pillagers.',
  'hbui.VantalsStories.feedEvent.medium.VantalCreated': 'The server is open. Welcome!',
  'hbui.VantalsStories.feedEvent.medium.SlotSwitch': 'Another world is being played now.',
}
