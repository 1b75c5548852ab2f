/** The screen for invitation links. In the menu, the game shows one of its own in its place. */
export { JoinVantalsServerRoute as default } from '../../games/vanilla/main/src/routes/JoinVantalsServerRoute'
