export default {
  'hbui.PromoListItem.role': 'Text block',
  'hbui.PromoListItem.enumeration': '%1 of %2',
}
