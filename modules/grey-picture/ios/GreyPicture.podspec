Pod::Spec.new do |s|
  s.name = 'GreyPicture'
  s.version = '1.0.0'
  s.summary = 'Pictures without their colours'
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
