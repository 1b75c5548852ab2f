export { VANTALS_PDP_SCROLLVIEW_ALIAS, VantalsPDP, type VantalsPDPProps } from './VantalsPDP'
