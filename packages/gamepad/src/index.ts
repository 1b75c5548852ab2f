export * from '@pallix/gamepad-visual'
