import './pixelStyles'
