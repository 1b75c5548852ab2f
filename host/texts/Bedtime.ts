/**
 * Words the wait in bed. The visible message counts, so 2 and 5 give “Waiting for 2 more of 5
 * players”, while the spoken one has no numbers.
 */
export default {
  'hbui.Bedtime.messageWaitingForOthers': 'Waiting for %1 more of %2 players',
  'hbui.Bedtime.messageAllPlayersSleeping': 'Sleeping through the night…',
  'hbui.Bedtime.narrationWaitingForOthers': 'Waiting for other players to go to bed',
  'hbui.Bedtime.leaveBedButton': 'Leave bed',
  'hbui.Bedtime.openChatButton': 'Open chat',
  'hbui.Bedtime.chatButtonInputLegend': 'Chat',
}
