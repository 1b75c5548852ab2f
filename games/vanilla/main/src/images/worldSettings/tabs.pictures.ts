import { grid } from '@build/pictures'

/** The icons of the tabs fill their square, because light runs over it when a tab is chosen. */
export default {
  'general-icon': grid`
    CCCCCCCCCCCC
    CCCCCGGCCCCC
    CCCGGggGGCCC
    CGGggggggGGC
    CggGGggGG77C
    CNgggGG777nC
    CNNngg707n0C
    CNnnnn00n00C
    CNnnNn0000nC
    CCNnnn0n00CC
    CCCCnn00CCCC
    CCCCCCCCCCCC
  `,
  'resource-packs-icon': grid`
    SSSSSSSSSSSS
    SSSSSSSSSNnS
    SSSSSSSSNnnS
    SSSSSSSNnnSS
    SSSSSSAanSSS
    SSSSSrAaSSSS
    SSSSRrraSSSS
    SSSRrrrSSSSS
    SSSrr4SSSgSS
    Srrr4SSSggSS
    SrrrrrbbbggS
    SSSSSSSSSSSS
  `,
  'behaviour-packs-icon': grid`
    777777777777
    7o77777777o7
    7oo777777oo7
    7oooooooooo7
    7oOOOooooo57
    7oo#oooo#oo7
    7WW#oooo#WW7
    7WWWWooWWWW7
    77WWW##WWW77
    777WWWWWW777
    77777WW77777
    777777777777
  `,
  'advanced-icon': grid`
    888888888888
    88888AA88888
    88A88Aa88A88
    888AAaaaa888
    888Aa88aa888
    8AAa8888aa28
    8Aaa8888aa28
    888aa88aa888
    888aaaaa2888
    88a88a2882a8
    88888228888_
    888888888888
  `.map((row) => row.replace('_', '8')),
  'multiplayer-icon': grid`
    BBBBBBBBBBBB
    BnnnnBBBBBBB
    BnnnnByyyyBB
    BnffnByyyyBB
    Bf##fByffyBB
    BffffBf##fBB
    BrrrrBffffBB
    rrrrrggggggB
    rrrrrggggggB
    rrrrrggggggB
    rrrrrggggggB
    BBBBBBBBBBBB
  `,
  'scripting-coding-icon': grid`
    AAAAAAAAAAAA
    ArAyAgAAAAAA
    ############
    ############
    #GG#########
    ##GG########
    ###GG#######
    ##GG########
    #GG##WWWW###
    ############
    ############
    ############
  `,
  'cheats-icon': grid`
    999999999999
    9999999Y999P
    99P999YYY999
    99999YYYYYYY
    9999999YYY99
    999999nY9Y99
    99999n099999
    9999n0999P99
    999n09999999
    99n099999999
    9n0999P99999
    999999999999
  `,
  'experimental-features-icon': grid`
    iiiiiiiiiiii
    iiiiWWWWiiii
    iiiiiWCiiiii
    iiiiiWCiiGii
    iiiiiWCiiiii
    iiiiWCCCiiii
    iiiWgGggCiii
    iiWgggGggCii
    iiWgGgggg7ii
    iiWgggggg7ii
    iiiCCCCCCiii
    iiiiiiiiiiii
  `,
  'debug-icon': grid`
    GGGGGGGGGGGG
    GG#GGGGGG#GG
    GGG######GGG
    GGGG####GGGG
    #GGRrr#rr4G#
    G#Rrrr#rrr#G
    GGRr#r#r#rGG
    ##rrrr#rrr##
    GGrr#r#r#4GG
    G#Grrr#r4G#G
    #GGGr4#4GGG#
    GGGGGGGGGGGG
  `,
}
