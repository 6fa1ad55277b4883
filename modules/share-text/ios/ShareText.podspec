Pod::Spec.new do |s|
  s.name = 'ShareText'
  s.version = '1.0.0'
  s.summary = 'A share sheet that words mails in their own way'
  s.author = 'Fotella'
  s.homepage = 'https://www.fotella.test'
  s.license = 'UNLICENSED'
  s.source = { git: '' }
  s.platforms = { ios: '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
